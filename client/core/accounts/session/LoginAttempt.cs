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
    FailureNotice notice,
    LoginFailedSignal.Trigger failed)
{
    private Action? abandonStep;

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
    public void FailSilently() => failed.Fire();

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
            FailSilently();
    }

    /// <summary>Ends the login and tells the player the reason. After an automatic login, opens the login screen first.</summary>
    public void Fail(string reason)
    {
        if (IsUnattended)
            accountController.Value.WorldLogout(switchToLoginScreen: true);
        notice.Show(reason);
        failed.Fire();
    }
}
