using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Core.Accounts.Model;

/// <summary>
/// Saves the login for each server under separate keys, so that no server receives the password for another one. The keys for the
/// built-in server, which the program runs itself, have no suffix.
/// </summary>
public sealed class SavedLogins
{
    private string server = "";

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
        if (hasOwnWorld)
            return;
        foreach (var key in AccountModel.Keys.Where(PlayerPrefsHelper.HasKey))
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
}
