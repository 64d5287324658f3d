using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>
/// The login that is under way; there is only one at a time. A new step abandons the step before, even if that still waits for a
/// version check, a reply or a retry. So two accounts never mix.
/// </summary>
public sealed class LoginAttempt(
    Lazy<IAccountController> accountController,
    IGameStateMachine gameStateMachine,
    IGameStateModelDataProvider gameState,
    OpenGenericErrorPopupCommand openErrorPopup,
    LoginFailedSignal.Trigger failed) : SignalSubscriber
{
    private Action? abandonStep;
    private string? reasonToShow;

    /// <summary>Whether the login runs behind a loading screen, where the player can do nothing.</summary>
    private bool IsUnattended => gameStateMachine.IsActiveTransition(GameStateId.AutomaticLogin)
        || (gameState.CurrentGameStateId is GameStateId.AutomaticLogin or GameStateId.AdminLogin
            && !gameStateMachine.IsInTransition());

    /// <param name="abandon">Ends the step; it may be over by then.</param>
    public void BeginStep(Action abandon)
    {
        Abandon();
        abandonStep = abandon;
    }

    public void Abandon()
    {
        var abandon = abandonStep;
        abandonStep = null;
        abandon?.Invoke();
    }

    /// <summary>The login has stopped, and the player has been told or needs no telling.</summary>
    public void Fail() => failed.Fire();

    /// <summary>
    /// Ends the login after a request has failed for good, and shows the reason if no popup has done so. A refused automatic
    /// login is always explained, because its popup only offers to try the same login again.
    /// </summary>
    public void Fail(IError error)
    {
        var isRefusal = error is ClientExceptionError { ErrorCode: not BackendStatusCodes.SERVER_UPDATE_ERROR_CODE }
            or InvalidServerResponseCodeError { ErrorCode: >= 400 and < 500 };
        if (error.IsRetryable || (isRefusal && IsUnattended))
            Fail(error.GetUserMessage());
        else
            Fail();
    }

    /// <summary>Tells the player why the login has stopped, on a screen that offers a way on.</summary>
    public void Fail(string reason)
    {
        reasonToShow = reason;
        if (IsUnattended)
            accountController.Value.WorldLogout(switchToLoginScreen: true);
        else
            ShowReason();
        Fail();
    }

    private void ShowReason()
    {
        if (reasonToShow is not null)
            openErrorPopup.Execute(
                new SoftExceptionErrorPopupConfiguration(this._("Sorry, an error has occurred!"), reasonToShow));
        reasonToShow = null;
    }

    // Shows the reason only after the transition, because the login screen closes every window while it loads.
    [Inject]
    private void Listen(GameStateTransitionFinished transitionFinished) => Subscribe(transitionFinished, _ => ShowReason());
}
