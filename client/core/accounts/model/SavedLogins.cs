using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Core.Accounts.Model;

/// <summary>
/// Keeps the logins of each server apart, so that what one of them gave is never shown to another; a stage service. The program's
/// own world has the plain keys.
/// </summary>
public sealed class SavedLogins
{
    private string server = "";

    public string KeyOf(string key) => server == "" ? key : $"{key} {server}";

    /// <summary>Before the client starts: plays on another server than the program's own world.</summary>
    /// <param name="address">The server's host and port.</param>
    /// <param name="hasOwnWorld">
    /// Without a world of the program's own, a login that was saved before they were told apart is this server's.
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
