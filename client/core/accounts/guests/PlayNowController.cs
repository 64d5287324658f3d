/*
 * Sends the registration of a new guest and saves the login when the server accepts it.
 * SendRequest makes the password and passes it on twice, in the request and as the parameter that
 * OnSuccess receives, so nothing is saved before the server has answered.
 */
using System.Security.Cryptography;
using Tessary.Api.Records;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Tracking.Events;

namespace Tessary.Client.Core.Accounts.Guests;

/// <summary>Registers a guest with a random password, which is saved only on this device.</summary>
public sealed class PlayNowController()
    : AbstractRegistrationController<string>(Call, LoginType.UsernamePassword, AttributionEventType.GuestSuccess)
{
    /// <summary>
    /// Counts hexadecimal characters, not bytes: 64 characters of 4 bits each give 256 random bits.
    /// </summary>
    private const int PasswordLength = 64;

    private static readonly PreLoginCall Call = new(
        "/mobile/mobilemaster/register-guest", "On Play Now", "Received wrong statuscode on Play Now: {0}",
        "RegisterService - PlayNow", "Play Now responded unexpectedly: {0}");

    protected override bool MakesGuest => true;

    public void SendRequest(Race race)
    {
        ErrorTracking.Log("Registering with PlayNow");
        var password = RandomNumberGenerator.GetHexString(PasswordLength, lowercase: true);
        ErrorTracking.Log($"Sending Play Now on {Markets.GetSelectedMarket().Id}");
        var request = new GuestRegistrationRequestVO
        {
            password = password,
            refCampaign = Attribution.GetCampaign(),
            race = race.GetRaceId(),
        };
        SendHttpRequest(request, password, BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS);
    }

    public override void OnSuccess(MobileRegistrationResponseVO responseVO, IMarketConnectionInfo server, string param)
    {
        // Must come before SetPassword, which reads this flag to mark a guest's password as not
        // replaceable.
        AccountSetter.SetIsGuest(true);
        AccountSetter.SetPassword(param);
        // Runs last, so that the guest flag and the password are already saved when the shared
        // steps begin.
        base.OnSuccess(responseVO, server, param);
    }
}
