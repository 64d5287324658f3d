/*
 * Confirming passes on the state of the toggle, whether on or off, and then closes the dialog.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Core.Frame.Privacy;

public sealed class SubscribeNewsletterContent : BaseContent
{
    [Wired]
    private readonly Toggle consent = null!;

    [Inject]
    private readonly SetPlayerProfileEmailOptInCommand optIn = null!;

    [Callable]
    private void Confirm()
    {
        optIn.Execute(consent.IsOn);
        Close();
    }
}
