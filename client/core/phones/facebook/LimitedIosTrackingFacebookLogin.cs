using System.Security.Cryptography;
using Tessary.Client.Core.Phones.Transparency;

namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>Signs in with Facebook. Unless the player allows tracking, a limited login is used.</summary>
public sealed class LimitedIosTrackingFacebookLogin(IFacebookService service, IAppTrackingTransparencyDataProvider transparency)
    : IFacebookLogin
{
    public static readonly Version LIMITED_LOGIN_MIN_IOS_VERSION = new(14, 0);

    private string? limitedNonce;

    public void Login(Action<FacebookLoginResult> resultCallback)
    {
        var isLimited = transparency.GetTrackingAuthorizationStatus() != AppTrackingTransparencyStatus.Authorized;
        // A new nonce for each login, so that an old token cannot be replayed.
        var nonce = RandomNumberGenerator.GetHexString(32);
        limitedNonce = isLimited ? nonce : null;
        service.LoginWithTrackingPreference(isLimited, FacebookController.Permissions, nonce, resultCallback);
    }

    public bool IsLimitedNonce(string nonce) => limitedNonce is not null && nonce == limitedNonce;
}
