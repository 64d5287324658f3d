/*
 * Logs in through the Facebook service with FacebookController.Permissions, and hands it the
 * caller's callback for the result.
 */
namespace Tessary.Client.Core.Accounts.Facebook;

public sealed class RegularFacebookLogin(IFacebookService service) : IFacebookLogin
{
    public void Login(Action<FacebookLoginResult> resultCallback) =>
        service.LogInWithReadPermissions(FacebookController.Permissions, resultCallback);
}
