/*
 * Registers a new account for the chosen race with an Apple identity. Register sends the request
 * at once if the identity is valid; otherwise it starts the sign-in and OnVerificationSuccess
 * sends it later. Both routes meet in SendRegistrationToBackend, which reads the token, email and
 * subject only when the request is built, so they come from the sign-in that has just finished.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Accounts.Guests;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Core.Phones.Social;

namespace Tessary.Client.Core.Phones.Apple;

public sealed class RegisterWithAppleController(
    AppleIdentity identity,
    SingleSignOnLoginCommand signIn,
    SingleSignOnLogoutCommand signOut,
    TrackAttributionEventCommand trackEvent)
    : AbstractRegistrationController<object?>(Call, LoginType.Apple, AttributionEventType.AppleRegisterSuccess),
        ISsoProviderController
{
    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/register-apple", "Apple StatusCode", "Apple registration with unexpected StatusCode: {0}",
        "AppleRegister", "Apple registration. Error response: {0}");

    /// <summary>
    /// The race from the latest Register call, kept because OnVerificationSuccess has no parameter
    /// for it. A second call before the sign-in answers replaces it.
    /// </summary>
    private Race cachedRace = Race.None;

    public SingleSignOnProvider Provider => SingleSignOnProvider.Apple;

    public void Register(Race race)
    {
        trackEvent.Execute(AttributionEventType.AppleRegisterConfirm);
        cachedRace = race;
        if (identity.IsValid)
            SendRegistrationToBackend(race);
        else
            signIn.Execute(this, false);
    }

    public void OnVerificationSuccess() => SendRegistrationToBackend(cachedRace);

    /// <summary>
    /// Shows no popup, unlike the login with Apple: the error is logged, the player is signed out
    /// and the attempt ends silently.
    /// </summary>
    public void OnVerificationError(SingleSignOnError error)
    {
        AppleIdentity.LogFailure(error);
        ResetLogin();
        Attempt.FailSilently();
    }

    public override void OnError(IError lastError, IMarketConnectionInfo server, object? param) =>
        ErrorTracking.Log($"Backend Apple Register failed: {lastError.GetLogMessage()} ");

    /// <summary>
    /// Signing out drops the Apple session, so that the next Register call asks for a new sign-in
    /// instead of reusing the old identity.
    /// </summary>
    protected override void ResetLogin() => signOut.Execute();

    private void SendRegistrationToBackend(Race race) => SendHttpRequest(
        new AppleRegistrationRequestVO
        {
            token = identity.Token,
            email = identity.Email,
            subId = identity.Subject,
            refCampaign = Attribution.GetCampaign(),
            race = race.GetRaceId(),
        },
        null,
        SocialRequests.Settings);
}
