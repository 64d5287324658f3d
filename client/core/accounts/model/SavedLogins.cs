using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Core.Accounts.Model;

/// <summary>
/// Saves the login for each server under separate keys, so that no server receives the password for another one. The keys for the
/// built-in server, which the program runs itself, have no suffix.
/// </summary>
public sealed class SavedLogins
{
    private string server = "";

    /// <summary>
    /// Asks the built-in server for the account that <see cref="MarkAsOwner"/> has named. The answer has the account's market and
    /// a new session. The session is null if the player has to log in by name and password. The whole answer is null if the
    /// server has no saved city.
    /// </summary>
    public Func<(string Market, string? Token)?>? ResumeOwner { get; set; }

    /// <summary>
    /// Tells the built-in server the id of the account that this program has logged in to. Null if another server is used.
    /// </summary>
    public Action<int>? MarkAsOwner { get; set; }

    public string KeyOf(string key) => server == "" ? key : $"{key} {server}";

    /// <summary>From now on, uses the login for the given server. Must be called before the client starts.</summary>
    /// <param name="address">The server's host and port.</param>
    /// <param name="hasOwnWorld">
    /// Whether the built-in server has a world. If so, the login without a suffix belongs to that world. If not, an earlier
    /// version of the program saved this login for the given server, and it is moved to the given server's keys.
    /// </param>
    public void Use(string address, bool hasOwnWorld)
    {
        server = address;
        var moved = AccountModel.Keys.Where(PlayerPrefsHelper.HasKey).ToList();

        // To search for secrets, the system may ask the player for a password, and the game would wait for it.
        if (hasOwnWorld || moved is [])
            return;
        foreach (var key in moved)
        {
            if (PlayerPrefsHelper.GetString(key) is { Length: > 0 } text)
                PlayerPrefsHelper.SetString(KeyOf(key), text);
            else
                PlayerPrefsHelper.SetInt(KeyOf(key), PlayerPrefsHelper.GetInt(key));
            PlayerPrefsHelper.DeleteKey(key);
        }

        foreach (var key in AccountModel.SecretKeys.Where(key => CredentialStore.Current.Get(key) != ""))
        {
            CredentialStore.Current.Set(KeyOf(key), CredentialStore.Current.Get(key));
            CredentialStore.Current.Set(key, null);
        }
    }

    /// <summary>
    /// Call this if no session is saved. If the player has not logged out, the saved login was lost, for example because files
    /// were deleted. The built-in server then helps the player back to the city.
    /// </summary>
    /// <returns>Whether the server knows the player. The player may still have to log in.</returns>
    public bool TryRestore()
    {
        if (PlayerPrefsHelper.GetBool(KeyOf(AccountModel.MANUAL_LOGOUT)) || ResumeOwner?.Invoke() is not var (market, token))
            return false;
        PlayerPrefsHelper.SetString(KeyOf(AccountModel.LAST_LOGIN_MARKET_ID), market);
        if (token is not null)
        {
            CredentialStore.Current.Set(KeyOf(AccountModel.LastSessionMarketId), market);
            CredentialStore.Current.Set(KeyOf(AccountModel.LAST_MASTER_SESSION_TOKEN), token);
        }

        return true;
    }
}
