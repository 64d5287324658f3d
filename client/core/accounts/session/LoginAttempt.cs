using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>
/// The current login, which consists of several steps. A new step cancels an unfinished one, so that two logins never run at the
/// same time.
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

    /// <param name="abandon">Cancels the step. May be called even after the step has ended.</param>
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

    /// <summary>Reports that the login has failed, without telling the player.</summary>
    public void Fail() => failed.Fire();

    /// <summary>
    /// Ends the login after a request has failed for good. Tells the player the reason, unless the request's own popup has
    /// already done so.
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

    /// <summary>Ends the login and tells the player the reason. After an automatic login, opens the login screen first.</summary>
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
