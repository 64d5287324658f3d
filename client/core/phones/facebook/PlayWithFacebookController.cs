/*
 * Serves two commands that both need a Facebook token first. WithToken signs the player in if
 * necessary and then runs the follow-up, which sends either an HTTP login request or a bus message
 * that converts the guest. The answer to a conversion arrives in OnGuestConverted, which is
 * subscribed from injection until Dispose. If the login is given up, or the player is still a
 * guest after a conversion request, the saved token is reset.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Phones.Social;

namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>Logs the player in with Facebook, or links a guest's game to a Facebook account.</summary>
public sealed class PlayWithFacebookController(
    IFacebookModelDataProvider facebook,
    IFacebookModelSetter facebookSetter,
    IAttributionDataProvider attribution,
    IQuorMessenger messageBus,
    LoginToFacebookCommand loginToFacebook,
    GuestFinishRegistrationCommand finishRegistration) : PlayWithSsoController(Call, LoginType.Facebook), IDisposable
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/login-facebook", "FB StatusCode", "Facebook login with unexpected StatusCode: {0}",
        "FB Login", "Facebook login. Error response: {0}");

    public void PlayWithFacebook(LoginErrorCallback onError, bool continuePlaying)
    {
        ContinuePlaying = continuePlaying;
        // The lambda reads the token only when it runs, so it gets the one that a sign-in has just
        // saved.
        WithToken(onError, () => SendHttpRequest(
            new MobileMasterFacebookLoginRequestVO
            {
                token = facebook.Token,
                isLimitedLogin = facebook.IsLimitedLogin,
                refCampaign = attribution.GetCampaign(),
            },
            null,
            SocialRequests.Settings));
    }

    /// <summary>
    /// ForgetTokenIfStillGuest serves as both callbacks of the request, because an answer whose
    /// ResponseData is false also leaves the player a guest.
    /// </summary>
    public void ConvertGuestToFacebookAccount(LoginErrorCallback onError) =>
        WithToken(onError, () => messageBus.SendBackendMessage(
            new BaseRequestCallback(ForgetTokenIfStillGuest, _ => ForgetTokenIfStillGuest()),
            BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS,
            new RequestMobileServiceConvertGuestFacebook(facebook.Token, facebook.IsLimitedLogin, false)));

    /// <summary>
    /// Undoes SubscribeToBus. Without this, the bus would go on calling a controller that is no
    /// longer in use.
    /// </summary>
    public void Dispose() => messageBus.Unsubscribe<ResponseMobileServiceConvertGuestFacebook>(OnGuestConverted);

    protected override void OnGaveUp(IError error, object? param)
    {
        // Done before the base class handles the error, so the token is already gone by then.
        facebookSetter.Reset();
        base.OnGaveUp(error, param);
    }

    /// <summary>
    /// If the account is already authenticated with Facebook, the follow-up runs at once and
    /// onError is not used. Otherwise the follow-up is the success action of the sign-in, so
    /// nothing is sent after a failure or a cancellation.
    /// </summary>
    private void WithToken(LoginErrorCallback onError, Action followUp)
    {
        TrackEvent.Execute(AttributionEventType.FBLoginConfirm);
        ErrorTracking.Log("Plays with Facebook");
        if (Account.IsAuthenticatedWithFacebook())
            followUp();
        else
            loginToFacebook.Execute(followUp, onError);
    }

    // If the token were kept, the next login would use Facebook and not find the guest's city.
    private void ForgetTokenIfStillGuest()
    {
        if (Account.IsGuest())
            facebookSetter.Reset();
    }

    private void OnGuestConverted(ResponseMobileServiceConvertGuestFacebook response)
    {
        // The account stays unchanged here, so ForgetTokenIfStillGuest still finds a guest.
        if (!response.ResponseData)
            return;
        AccountSetter.RegisterGuestUserFromFacebook();
        finishRegistration.Execute();
    }

    [Inject]
    private void SubscribeToBus() => messageBus.Subscribe<ResponseMobileServiceConvertGuestFacebook>(OnGuestConverted);
}
