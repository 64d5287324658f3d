using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Core.Accounts.Model;

/// <summary>
/// Saves the login for each server under keys of its own, so that no server is ever sent the password for another. The keys for
/// the program's own world have no suffix.
/// </summary>
public sealed class SavedLogins
{
    private string server = "";

    public string KeyOf(string key) => server == "" ? key : $"{key} {server}";

    /// <summary>Chooses a server other than the program's own world. Must be called before the client starts.</summary>
    /// <param name="address">The server's host and port.</param>
    /// <param name="hasOwnWorld">
    /// Whether the program also has a world of its own. If not, a login under keys without a suffix, as earlier versions saved
    /// it, becomes this server's login.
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
