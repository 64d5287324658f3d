using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>
/// Tells the player why a login or a logout has failed. While another screen is being opened, the message waits for that screen,
/// because the login screen closes every window while it loads.
/// </summary>
public sealed class FailureNotice(IGameStateMachine gameStateMachine, OpenGenericErrorPopupCommand openErrorPopup)
    : SignalSubscriber
{
    private string? waitingReason;

    /// <summary>If another message is still waiting, the player only sees that first one.</summary>
    public void Show(string reason)
    {
        waitingReason ??= reason;
        if (!gameStateMachine.IsInTransition())
            ShowWaiting();
    }

    private void ShowWaiting()
    {
        if (waitingReason is not null)
            openErrorPopup.Execute(
                new SoftExceptionErrorPopupConfiguration(this._("Sorry, an error has occurred!"), waitingReason));
        waitingReason = null;
    }

    [Inject]
    private void Listen(GameStateTransitionFinished transitionFinished) => Subscribe(transitionFinished, _ => ShowWaiting());
}
