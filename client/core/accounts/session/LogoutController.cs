using Tessary.Api.Records;
using Tessary.Client.Core.Communication;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Tells a server that the player has logged out. If the request fails, no error is shown.</summary>
public abstract class LogoutController(PreLoginCall call)
    : HttpRequestResponseController<MobileLogoutResponseVO, IServer, Action>(call)
{
    private static readonly BaseBackendRequestSettings LOGOUT_SETTINGS =
        new(numberOfSilentRetries: 0, shouldShowFatalPopup: false, shouldShowSoftExceptionPopup: false);

    public sealed override void OnSuccess(MobileLogoutResponseVO responseVO, IServer server, Action param)
    {
        if (responseVO.tracked)
            param();
    }

    protected void LogOut(AbstractVO request, IServer server, Action onTracked) =>
        SendHttpRequest(request, server, onTracked, LOGOUT_SETTINGS);
}
