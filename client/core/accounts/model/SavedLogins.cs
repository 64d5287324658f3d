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
    /// Whether there is no session to continue although the player has not logged out. This is so for a new player, and after
    /// files of the data folder were lost.
    /// </summary>
    public bool AreMissing => !PlayerPrefsHelper.GetBool(KeyOf(AccountModel.MANUAL_LOGOUT))
        && CredentialStore.Current.Get(KeyOf(AccountModel.LAST_MASTER_SESSION_TOKEN)) == "";

    /// <summary>Whether <see cref="Restore"/> was called.</summary>
    public bool WereRestored { get; private set; }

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
    /// Saves what the server knows of a player whose login is missing. Must be called before the client starts.
    /// </summary>
    /// <param name="market">The market of the player's account.</param>
    /// <param name="token">A new session. Null if the player has to log in by name and password.</param>
    public void Restore(string market, string? token)
    {
        WereRestored = true;
        PlayerPrefsHelper.SetString(KeyOf(AccountModel.LAST_LOGIN_MARKET_ID), market);
        if (token is null)
            return;
        CredentialStore.Current.Set(KeyOf(AccountModel.LastSessionMarketId), market);
        CredentialStore.Current.Set(KeyOf(AccountModel.LAST_MASTER_SESSION_TOKEN), token);
    }
}
