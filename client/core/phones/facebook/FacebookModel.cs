/*
 * Saves the sign-in in two places: the token in the credential store, the expiry date and the
 * limited flag in the player preferences. A successful sign-in writes all three values and Reset
 * overwrites all three, because a token is only meaningful with its own date and flag. The model
 * holds no copies in memory, so each read goes to the store.
 */
using System.Globalization;
using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Core.Phones.Facebook;

public interface IFacebookModelDataProvider
{
    /// <summary>Empty if no token is saved.</summary>
    string Token { get; }

    bool IsTokenExpired { get; }

    bool IsLimitedLogin { get; }
}

public interface IFacebookModelSetter
{
    string Token { set; }

    DateTime AccessTokenExpireDate { set; }

    bool IsLimitedLogin { set; }

    void Reset();
}

/// <summary>The saved Facebook sign-in.</summary>
public sealed class FacebookModel : IFacebookModelDataProvider, IFacebookModelSetter
{
    private const string FACEBOOK_TOKEN_KEY = "FACEBOOK_TOKEN_KEY";
    private const string FACEBOOK_TOKEN_EXPIRE_DATE_KEY = "FACEBOOK_TOKEN_EXPIRE_DATE_KEY";
    private const string FACEBOOK_TOKEN_IS_LIMITED = "FACEBOOK_TOKEN_IS_LIMITED";

    // The date is saved with DateTime.ToBinary. The two top bits are its kind, and the other bits are its ticks in UTC.
    private const long TicksMask = long.MaxValue >> 1;

    public string Token
    {
        get => CredentialStore.Current.Get(FACEBOOK_TOKEN_KEY);
        set => CredentialStore.Current.Set(FACEBOOK_TOKEN_KEY, value, isReplaceable: true);
    }

    public DateTime AccessTokenExpireDate
    {
        set =>
            PlayerPrefsHelper.SetString(FACEBOOK_TOKEN_EXPIRE_DATE_KEY, value.ToBinary().ToString(CultureInfo.InvariantCulture));
    }

    public bool IsLimitedLogin
    {
        get => PlayerPrefsHelper.GetBool(FACEBOOK_TOKEN_IS_LIMITED);
        set => PlayerPrefsHelper.SetBool(FACEBOOK_TOKEN_IS_LIMITED, value);
    }

    /// <summary>
    /// A missing or unreadable date counts as expired. For a UTC date, ToBinary sets the
    /// second-highest bit, so without the mask the number would exceed any current tick count and
    /// the token would never expire.
    /// </summary>
    public bool IsTokenExpired =>
        !long.TryParse(PlayerPrefsHelper.GetString(FACEBOOK_TOKEN_EXPIRE_DATE_KEY), CultureInfo.InvariantCulture, out var expiry)
        || (expiry & TicksMask) <= GameClock.UtcNow.Ticks;

    public void Reset()
    {
        Token = "";
        // IsTokenExpired also counts a date equal to the current time as expired, so this takes
        // effect at once.
        AccessTokenExpireDate = GameClock.UtcNow;
        IsLimitedLogin = false;
    }
}
