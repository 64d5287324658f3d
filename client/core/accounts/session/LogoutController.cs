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

    [Inject] private readonly FailureNotice notice = null!;

    public sealed override void OnSuccess(MobileLogoutResponseVO responseVO, IServer server, Action param)
    {
        if (responseVO.tracked)
            param();
    }

    protected sealed override void OnGaveUp(IError error, Action param)
    {
        if (error is ClientExceptionError)
            notice.Show(error.GetUserMessage());
    }

    protected void LogOut(AbstractVO request, IServer server, Action onTracked) =>
        SendHttpRequest(request, server, onTracked, LOGOUT_SETTINGS);
}
