using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>
/// Tells a server that the player has logged out. The player only sees an error if the server refuses the logout, and none if the
/// request gets lost.
/// </summary>
public abstract class LogoutController(PreLoginCall call)
    : HttpRequestResponseController<MobileLogoutResponseVO, IServer, Action>(call)
{
    private static readonly BaseBackendRequestSettings LOGOUT_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    [Inject] private readonly OpenGenericErrorPopupCommand openErrorPopup = null!;

    private string? refusal;

    public sealed override void OnSuccess(MobileLogoutResponseVO responseVO, IServer server, Action param)
    {
        if (responseVO.tracked)
            param();
    }

    protected sealed override void OnGaveUp(IError error, Action param)
    {
        if (error is not ClientExceptionError)
            return;
        refusal = error.GetUserMessage();
        // On the way to the login screen, the popup must wait, because that screen closes all windows when it opens.
        if (CurrentGameStateId == GameStateId.Login)
            ShowRefusal();
    }

    protected void LogOut(AbstractVO request, IServer server, Action onTracked) =>
        SendHttpRequest(request, server, onTracked, LOGOUT_SETTINGS);

    [Inject]
    private void Listen(GameStateChangedSignal stateChanged) => stateChanged.Listen(_ => ShowRefusal());

    private void ShowRefusal()
    {
        if (refusal is null)
            return;
        openErrorPopup.Execute(
            new SoftExceptionErrorPopupConfiguration(this._("Sorry, an error has occurred!"), refusal));
        refusal = null;
    }
}
