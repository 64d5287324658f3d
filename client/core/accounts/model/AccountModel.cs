/*
 * Reads and writes the saved login, and tells the rest of the client about changes to the name,
 * the id and the registration. Each access goes through Key, which asks SavedLogins for the key of
 * the server in use, and then to the preferences or the credential store. Nothing is cached here,
 * so a read gives what is stored at that moment. The guest flag affects how a password is saved,
 * which makes the order of some calls important.
 */
using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Core.Accounts.Model;

/// <summary>Reads the saved login. <see cref="IAccountModelDataProvider"/> explains the values.</summary>
public interface IAccountModelGetter
{
    string GetAccountName();

    string GetPassword();

    /// <summary>
    /// Separate from GetPassword, so that a caller can await the unlocking before it reads the
    /// password.
    /// </summary>
    Task UnlockPassword();

    string GetLoginToken();

    string GetMasterSessionToken();

    string GetLastMarket();

    string GetSessionMarket();

    string GetLastSelectedWorld();

    bool IsGuest();

    bool IsAdminLogin();

    bool DidManuallyLogout();

    bool HasAccountCredentials();
}

/// <summary>Changes the saved login. Every change is saved immediately.</summary>
public interface IAccountModelSetter
{
    void SetAccountName(string? name);

    void SetPassword(string? password);

    void SetLoginToken(string? token);

    /// <summary>Saves that the guest now has a full account with this password.</summary>
    void RegisterGuestUser(string password);

    void RegisterGuestUserFromFacebook();

    void SetLastMarket(string marketId);

    void SetLastSelectedWorld(string worldId);

    /// <summary>
    /// Call this before SetPassword, which treats the password of a guest differently.
    /// </summary>
    void SetIsGuest(bool isGuest);

    void SetIsAdminLogin(bool isAdminLogin);

    /// <summary>Saves the token for the market that was last chosen or logged into.</summary>
    void SetMasterSessionToken(string? token);

    /// <summary>
    /// Clears only the token. The market that it belonged to stays saved.
    /// </summary>
    void InvalidateMasterSession();

    void SetManualLogout(bool didLogOut);

    /// <summary>
    /// Deletes the player's saved login. Keeps the values of <see cref="SetLoginToken"/>, <see cref="SetIsAdminLogin"/> and
    /// <see cref="SetManualLogout"/>.
    /// </summary>
    void ResetCredentials();

    void SetAccountId(int id);
}

/// <summary>
/// The saved login. The password, the tokens and the market of the session are in the credential store. All else is in the
/// preferences.
/// </summary>
public sealed class AccountModel(
    AccountUserChangedSignal.Trigger userChanged,
    AccountUserIdChangedSignal.Trigger userIdChanged,
    AccountUserRegisteredSignal.Trigger userRegistered) : IAccountModelGetter, IAccountModelSetter
{
    /// <summary>
    /// These texts are the names under which the values lie on the player's device. Changing one
    /// makes the client lose the value that is already saved.
    /// </summary>
    private const string LAST_LOGIN_USERNAME = "LAST_USERNAME";
    private const string LAST_LOGIN_PASSWORD = "LAST_PASSWORD";
    private const string LAST_LOGIN_TOKEN = "LAST_LOGIN_TOKEN";
    /// <summary>
    /// The internal keys are also used by SavedLogins, which writes a restored session without
    /// going through this class.
    /// </summary>
    internal const string LAST_MASTER_SESSION_TOKEN = "LAST_MASTER_SESSION_TOKEN";
    internal const string LAST_LOGIN_MARKET_ID = "LAST_MARKET_ID";
    internal const string LastSessionMarketId = "LAST_SESSION_MARKET_ID";
    private const string LAST_LOGIN_WORLD_ID = "LAST_WORLD_ID";
    private const string LAST_LOGIN_IS_GUEST = "LAST_IS_GUEST";
    private const string IS_ADMIN_LOGIN = "IS_ADMIN_LOGIN";
    internal const string MANUAL_LOGOUT = "MANUAL_LOGOUT";
    private const string LAST_LOGIN_USER_ID = "LAST_USER_ID";

    /// <summary>The keys of the values that are saved in the preferences, not in the credential store.</summary>
    internal static readonly string[] Keys =
    [
        LAST_LOGIN_USERNAME, LAST_LOGIN_MARKET_ID, LAST_LOGIN_WORLD_ID, LAST_LOGIN_IS_GUEST, IS_ADMIN_LOGIN, MANUAL_LOGOUT,
        LAST_LOGIN_USER_ID,
    ];

    /// <summary>
    /// SavedLogins.Use goes through this list and Keys when it moves a login to another server's
    /// keys. A key that is in neither list is left behind.
    /// </summary>
    internal static readonly string[] SecretKeys =
        [LAST_LOGIN_PASSWORD, LAST_LOGIN_TOKEN, LAST_MASTER_SESSION_TOKEN, LastSessionMarketId];

    private static CredentialStore Secrets => CredentialStore.Current;

    public string GetAccountName() => PlayerPrefsHelper.GetString(Key(LAST_LOGIN_USERNAME));

    public string GetPassword() => Secrets.Get(Key(LAST_LOGIN_PASSWORD));

    public Task UnlockPassword() => Secrets.Unlock(Key(LAST_LOGIN_PASSWORD));

    public string GetLoginToken() => Secrets.Get(Key(LAST_LOGIN_TOKEN));

    public string GetMasterSessionToken() => Secrets.Get(Key(LAST_MASTER_SESSION_TOKEN));

    public string GetLastMarket() => PlayerPrefsHelper.GetString(Key(LAST_LOGIN_MARKET_ID));

    /// <summary>
    /// Falls back to the last chosen market if no session market is saved. With "A" saved for the
    /// session and "B" as the last market, the result is "A".
    /// </summary>
    public string GetSessionMarket() => Secrets.Get(Key(LastSessionMarketId)) is not "" and var id ? id : GetLastMarket();

    public string GetLastSelectedWorld() => PlayerPrefsHelper.GetString(Key(LAST_LOGIN_WORLD_ID));

    public bool IsGuest() => PlayerPrefsHelper.GetBool(Key(LAST_LOGIN_IS_GUEST));

    public bool IsAdminLogin() => PlayerPrefsHelper.GetBool(Key(IS_ADMIN_LOGIN));

    /// <summary>
    /// If nothing is saved, as on a first start, this counts as logged out.
    /// </summary>
    public bool DidManuallyLogout() => PlayerPrefsHelper.GetBool(Key(MANUAL_LOGOUT), fallback: true);

    /// <summary>
    /// The name is checked first, so without a name the credential store is not touched.
    /// </summary>
    public bool HasAccountCredentials() => GetAccountName() != "" && GetPassword() != "";

    public void SetAccountName(string? name)
    {
        // A null name is saved and announced as an empty text, so listeners never receive null.
        PlayerPrefsHelper.SetString(Key(LAST_LOGIN_USERNAME), name ?? "");
        userChanged.Fire(name ?? "");
    }

    // A guest's password is not replaceable: the program generated it, and nobody could type it again.
    public void SetPassword(string? password) =>
        Secrets.Set(Key(LAST_LOGIN_PASSWORD), password, isReplaceable: !IsGuest());

    public void SetLoginToken(string? token) => Secrets.Set(Key(LAST_LOGIN_TOKEN), token);

    public void RegisterGuestUser(string password)
    {
        // Must come first. While the flag is still set, SetPassword would mark the player's own
        // password as not replaceable, like a generated one.
        SetIsGuest(false);
        SetPassword(password);
        userRegistered.Fire();
    }

    /// <summary>
    /// Saves no password, because this account logs in with Facebook.
    /// </summary>
    public void RegisterGuestUserFromFacebook()
    {
        SetIsGuest(false);
        userRegistered.Fire();
    }

    public void SetLastMarket(string marketId) => PlayerPrefsHelper.SetString(Key(LAST_LOGIN_MARKET_ID), marketId);

    public void SetLastSelectedWorld(string worldId) => PlayerPrefsHelper.SetString(Key(LAST_LOGIN_WORLD_ID), worldId);

    public void SetIsGuest(bool isGuest) => PlayerPrefsHelper.SetBool(Key(LAST_LOGIN_IS_GUEST), isGuest);

    public void SetIsAdminLogin(bool isAdminLogin) => PlayerPrefsHelper.SetBool(Key(IS_ADMIN_LOGIN), isAdminLogin);

    public void SetMasterSessionToken(string? token)
    {
        // Notes the market together with the token, since the last market may change later while
        // the token still belongs to this one. Call SetLastMarket first if the token is for a new
        // market.
        Secrets.Set(Key(LastSessionMarketId), GetLastMarket());
        Secrets.Set(Key(LAST_MASTER_SESSION_TOKEN), token);
    }

    public void InvalidateMasterSession() => Secrets.Set(Key(LAST_MASTER_SESSION_TOKEN), null);

    public void SetManualLogout(bool didLogOut) => PlayerPrefsHelper.SetBool(Key(MANUAL_LOGOUT), didLogOut);

    public void ResetCredentials()
    {
        // Comes before the keys are deleted, because SetPassword still reads the guest flag.
        SetPassword(null);
        InvalidateMasterSession();
        Secrets.Set(Key(LastSessionMarketId), null);
        PlayerPrefsHelper.DeleteKeys(
            Key(LAST_LOGIN_USERNAME), Key(LAST_LOGIN_MARKET_ID), Key(LAST_LOGIN_WORLD_ID), Key(LAST_LOGIN_IS_GUEST),
            Key(LAST_LOGIN_USER_ID));
        // An empty name tells the listeners that no account is saved any more. It is fired last,
        // when everything is already deleted.
        userChanged.Fire("");
    }

    public void SetAccountId(int id)
    {
        PlayerPrefsHelper.SetInt(Key(LAST_LOGIN_USER_ID), id);
        // Names the account that the built-in server can later resume. With another server
        // MarkAsOwner is null, and nothing happens.
        Stage.Current.Get<SavedLogins>().MarkAsOwner?.Invoke(id);
        userIdChanged.Fire(id);
    }

    /// <summary>
    /// Looks up SavedLogins on each call, so the keys follow the server that was set with Use. Code
    /// that reads a value without this method would miss the suffix.
    /// </summary>
    private static string Key(string key) => Stage.Current.Get<SavedLogins>().KeyOf(key);
}
