namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>
/// Saves passwords and tokens. Secrets that the player can provide again, such as a typed password, go to the operating system's
/// credential storage. All other secrets are encrypted in the data folder, in two copies.
/// </summary>
public sealed class CredentialStore
{
    private readonly SecretDrawer folder = new(new TwinVault(
        new EncryptedFileVault(Stage.Current.DataFolder),
        new EncryptedFileVault(Path.Combine(Stage.Current.DataFolder, "copy"))));

    private SecretDrawer? system;

    public static CredentialStore Current => Stage.Current.Get<CredentialStore>();

    /// <summary>
    /// The operating system's credential storage. Without it, as in tests, all secrets are saved in the data folder.
    /// </summary>
    public ISecretVault SystemVault
    {
        set => system = new SecretDrawer(value);
    }

    /// <summary>
    /// The work that moves secrets from the data folder to the operating system's storage. It runs on a worker thread, because a
    /// locked storage first asks the player for its password.
    /// </summary>
    internal Task Moving { get; private set; } = Task.CompletedTask;

    /// <summary>Whether a saved login was found that cannot be read.</summary>
    public bool WereLost => folder.WasLost || system is { WasLost: true };

    /// <summary>
    /// Reads the operating system's storage on a worker thread, if the secret may be there. Wait for this task before
    /// <see cref="Get"/>: a locked storage asks the player for its password, and the game should not stand still meanwhile.
    /// </summary>
    public Task Unlock(string key) =>
        folder.Find(key) is null && system is { IsInUse: true } target ? Task.Run(() => target.Find(key)) : Task.CompletedTask;

    /// <summary>
    /// Returns an empty text if no secret is saved. If an older version saved the secret in the preferences, moves it to this
    /// store.
    /// </summary>
    public string Get(string key)
    {
        if (PlayerPrefsHelper.HasKey(key))
            Set(key, Find(key) ?? PlayerPrefsHelper.GetString(key));
        return Find(key) ?? "";
    }

    /// <param name="secret">If the text is empty or null, the saved secret is deleted.</param>
    /// <param name="isReplaceable">
    /// Whether the player can provide the secret again, for example by typing it. Only such secrets go to the operating system's
    /// credential storage, because this storage may lose them.
    /// </param>
    public void Set(string key, string? secret, bool isReplaceable = false)
    {
        secret ??= "";

        // If the data folder has no entry for the key, the system's storage may have one. An empty entry then hides it.
        var isChange = folder.Find(key) is { } saved ? saved != secret : secret != "" || system is { IsInUse: true };
        if (isChange && folder.Put(key, secret) is { } problem)
            ErrorTracking.RecordException("CredentialsNotSaved", $"The login cannot be saved; check the data folder. {problem}");
        if (isReplaceable && system is { } target && folder.Find(key) is not null)
            Moving = Moving.ContinueWith(_ => Move(key, secret, target), TaskScheduler.Default);
        if (PlayerPrefsHelper.HasKey(key))
            PlayerPrefsHelper.DeleteKey(key);
    }

    // If both storages have an entry for the key, the one in the data folder is newer. An empty entry means that the secret was
    // deleted.
    private string? Find(string key) => folder.Find(key) ?? system?.Find(key);

    private void Move(string key, string secret, SecretDrawer target)
    {
        // `WasLost` is only correct after a search. If the system's storage could not be read, nothing is written there. A write
        // would erase the other secrets in it.
        target.Find(key);
        if (!target.WasLost && target.Put(key, secret == "" ? null : secret) is null)
            folder.Remove(key, secret);
    }
}
