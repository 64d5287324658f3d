namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>
/// Passwords and tokens that outlast the run; a stage service. What only this installation knows, and a city may hang on, lies
/// encrypted in the data folder, twice. What the player can give again goes to the system's storage, and to the folder where that
/// fails.
/// </summary>
public sealed class CredentialStore
{
    private readonly SecretDrawer folder = new(new TwinVault(
        new EncryptedFileVault(Stage.Current.DataFolder),
        new EncryptedFileVault(Path.Combine(Stage.Current.DataFolder, "copy"))));

    private SecretDrawer? system;

    public static CredentialStore Current => Stage.Current.Get<CredentialStore>();

    /// <summary>Set by the program before the first use; without it, as in tests, nothing leaves the data folder.</summary>
    public ISecretVault SystemVault
    {
        set => system = new SecretDrawer(value);
    }

    /// <summary>Whether a saved login was found that cannot be read.</summary>
    public bool WereLost => folder.WasLost || system is { WasLost: true };

    /// <summary>Empty if there is none. A secret that an older version left in the preferences is moved here.</summary>
    public string Get(string key)
    {
        if (PlayerPrefsHelper.HasKey(key))
            Set(key, Find(key) ?? PlayerPrefsHelper.GetString(key));
        return Find(key) ?? "";
    }

    /// <param name="secret">An empty one is none.</param>
    /// <param name="isReplaceable">The player can type it or sign in anew.</param>
    public void Set(string key, string? secret, bool isReplaceable = false)
    {
        secret ??= "";
        if ((Find(key) ?? "") != secret)
            Keep(key, secret, isReplaceable);
        if (PlayerPrefsHelper.HasKey(key))
            PlayerPrefsHelper.DeleteKey(key);
    }

    // The data folder's entry wins, even if it is empty: the system's storage may have been locked when the entry was written.
    private string? Find(string key) => folder.Find(key) ?? system?.Find(key);

    private void Keep(string key, string secret, bool isReplaceable)
    {
        // A storage that could not be read may still hold other secrets, which a write would erase.
        var isWithSystem = isReplaceable && system is { WasLost: false } && system.Put(key, secret) is null;
        if (folder.Put(key, isWithSystem ? null : secret) is { } problem)
            ErrorTracking.RecordException("CredentialsNotSaved", $"The login cannot be saved; check the data folder. {problem}");
    }
}
