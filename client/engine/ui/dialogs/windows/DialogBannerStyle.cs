/*
 * Selects what a window's banner shows; None, the default, hides it.
 */
namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

public enum DialogBannerStyle
{
    None,
    Countdown,
    Text,
}
