using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Phones.Apple;
using Tessary.Client.Core.Phones.Facebook;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Logs in with Facebook or Apple if the player is signed in there, and otherwise with name and password.</summary>
public sealed class MasterLoginRouter(
    IAccountModelDataProvider account,
    DoMasterLoginCommand doMasterLogin,
    PlayWithFacebookCommand playWithFacebook,
    PlayWithAppleCommand playWithApple,
    TrackAttributionEventCommand trackEvent,
    FacebookErrorPopup facebookError)
{
    public void LogIn(string name, string password, bool continuePlaying)
    {
        if (account.IsAuthenticatedWithFacebook())
        {
            playWithFacebook.Execute(facebookError.OnFacebookAuthenticationError, continuePlaying);
        }
        else if (account.IsAuthenticatedWithApple())
        {
            playWithApple.Execute(continuePlaying);
        }
        else
        {
            trackEvent.Execute(account.IsGuest() ? AttributionEventType.GuestLoginConfirm : AttributionEventType.LoginConfirm);
            doMasterLogin.Execute(name, password, continuePlaying);
        }
    }
}
