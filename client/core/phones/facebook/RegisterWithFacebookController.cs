/*
 * Registers a new player by means of a Facebook token. RegisterWithFacebook signs the player in if
 * necessary, and Send then posts the token with the campaign and the chosen race. The base class
 * receives the details of the call, and can drop the saved sign-in through ResetLogin.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Guests;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Phones.Social;

namespace Tessary.Client.Core.Phones.Facebook;

public sealed class RegisterWithFacebookController(
    IFacebookModelDataProvider facebook,
    IFacebookModelSetter facebookSetter,
    LoginToFacebookCommand loginToFacebook,
    TrackAttributionEventCommand trackEvent)
    : AbstractRegistrationController<object?>(Call, LoginType.Facebook, AttributionEventType.FBRegisterSuccess)
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/register-facebook", "FB StatusCode",
        "Facebook registration answered with unexpected StatusCode: {0}",
        "FB Register", "Facebook register. Error response: {0}");

    public void RegisterWithFacebook(LoginErrorCallback onError, Race race)
    {
        // Tracked before the sign-in, so it also counts players whose sign-in then fails or is
        // cancelled.
        trackEvent.Execute(AttributionEventType.FBRegisterConfirm);
        ErrorTracking.Log("Plays with Facebook");
        // The lambda keeps the race until the sign-in ends. If that fails or is cancelled, no
        // registration is sent.
        if (Account.IsAuthenticatedWithFacebook())
            Send(race);
        else
            loginToFacebook.Execute(() => Send(race), onError);
    }

    protected override void ResetLogin() => facebookSetter.Reset();

    /// <summary>
    /// Has to run after the token is saved, because the model returns an empty token before that.
    /// </summary>
    private void Send(Race race) => SendHttpRequest(
        new FacebookRegistrationRequestVO
        {
            token = facebook.Token,
            isLimitedLogin = facebook.IsLimitedLogin,
            refCampaign = Attribution.GetCampaign(),
            race = race.GetRaceId(),
        },
        null,
        SocialRequests.Settings);
}
