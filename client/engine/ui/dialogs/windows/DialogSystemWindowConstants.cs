/*
 * Fixes window animation times and alpha limits, with scaling lasting three times as long as
 * fading.
 */
namespace Tessary.Client.Engine.Ui.Dialogs.Windows;

public static class DialogSystemWindowConstants
{
    public const float ANIMATION_TIME_ALPHA = 0.1f, ANIMATION_TIME_SCALE = 0.3f;
    public const float ALPHA_VISIBLE = 1, ALPHA_INVISIBLE = 0;
}
