/*
 * Answers questions about the login by combining the saved values with the Facebook and single
 * sign-on state. Plain values are passed through from the account model, while the Can, Has and Is
 * methods draw conclusions from several sources. It stores nothing itself, so each answer reflects
 * the current state.
 */
using Tessary.Client.Core.Phones.Facebook;
using Tessary.Client.Core.Phones.SingleSignOn;
using Tessary.Client.Core.Phones.Social;

namespace Tessary.Client.Core.Accounts.Model;

public sealed class AccountModelDataProvider(
    IAccountModelGetter account, IFacebookModelDataProvider facebook, ISingleSignOnDataProvider signOn)
    : IAccountModelDataProvider
{
    private bool IsSignedInElsewhere => IsAuthenticatedWithApple() || IsAuthenticatedWithFacebook();

    public string GetAccountName() => account.GetAccountName();

    public string GetPassword() => account.GetPassword();

    public Task UnlockPassword() => account.UnlockPassword();

    /// <summary>
    /// Together with CanChangeMail this gives three cases: a plain guest may register, a plain full
    /// account may change its mail, and a player signed in with Apple or Facebook may do neither.
    /// </summary>
    public bool CanRegister() => IsGuest() && !IsSignedInElsewhere;

    public bool CanChangeMail() => !IsGuest() && !IsSignedInElsewhere;

    public string GetLoginToken() => account.GetLoginToken();

    public string GetMasterSessionToken() => account.GetMasterSessionToken();

    public bool HasExistingSession() => GetMasterSessionToken() != "";

    public string GetLastMarket() => account.GetLastMarket();

    public string GetSessionMarket() => account.GetSessionMarket();

    public string GetLastSelectedWorld() => account.GetLastSelectedWorld();

    /// <summary>
    /// A way to log in is not enough: the market and the world must be known too. The session token
    /// plays no part here.
    /// </summary>
    public bool IsAllLoginDataSaved() => HasAuthenticationData() && WasConnectedToMarketAndWorld();

    public bool IsGuest() => account.IsGuest();

    public bool IsAdminLogin() => account.IsAdminLogin();

    // The date comes first: to read the token, the system may ask the player for a password, and the game would wait for it.
    public bool IsAuthenticatedWithFacebook() => !facebook.IsTokenExpired && facebook.Token != "";

    public bool IsAuthenticatedWithApple() => signOn.GetLoggedInProvider() == SingleSignOnProvider.Apple;

    public bool DidManuallyLogout() => account.DidManuallyLogout();

    /// <summary>
    /// One of the three is enough, so a Facebook or single sign-on player passes without a saved
    /// password.
    /// </summary>
    public bool HasAuthenticationData() =>
        account.HasAccountCredentials() || IsAuthenticatedWithFacebook() || signOn.IsLoggedInViaSSO();

    /// <summary>
    /// Looks at the saved ids, so it can be true while the player is not connected.
    /// </summary>
    public bool WasConnectedToMarketAndWorld() => GetLastMarket() != "" && GetLastSelectedWorld() != "";
}
