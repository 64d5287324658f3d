using System.Text.Json;

namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>
/// Passwords and tokens that outlast the run; a stage service. They go to the system's vault where that works, and from its first
/// failure on to an encrypted file. What cannot be read counts as empty; what cannot be written lasts for this run.
/// </summary>
public sealed class CredentialStore
{
    public const string CopyFolder = "copy";

    private readonly TwinVault fileVault = new(
        new EncryptedFileVault(Stage.Current.DataFolder),
        new EncryptedFileVault(Path.Combine(Stage.Current.DataFolder, CopyFolder)));

    public static CredentialStore Current => Stage.Current.Get<CredentialStore>();

    /// <summary>Set by the program before the first use; without it, as in tests, nothing leaves the data folder.</summary>
    public ISecretVault? SystemVault { get; set; }

    /// <summary>Whether a saved login was found that cannot be read.</summary>
    public bool WereLost { get; private set; }

    private Dictionary<string, string> Secrets => field ??= Load();

    /// <summary>Empty if there is none. A secret that an older version left in the preferences is moved here.</summary>
    public string Get(string key)
    {
        if (PlayerPrefsHelper.HasKey(key))
            Set(key, Secrets.GetValueOrDefault(key) ?? PlayerPrefsHelper.GetString(key));
        return Secrets.GetValueOrDefault(key, "");
    }

    /// <summary>An empty secret is deleted.</summary>
    public void Set(string key, string? secret)
    {
        secret ??= "";
        if (Secrets.GetValueOrDefault(key, "") != secret)
        {
            if (secret == "")
                Secrets.Remove(key);
            else
                Secrets[key] = secret;
            Save(JsonSerializer.SerializeToUtf8Bytes(Secrets));
        }

        if (PlayerPrefsHelper.HasKey(key))
            PlayerPrefsHelper.DeleteKey(key);
    }

    private Dictionary<string, string> Load()
    {
        try
        {
            return (fileVault.IsInUse ? fileVault : SystemVault) is { IsInUse: true } vault
                ? JsonSerializer.Deserialize<Dictionary<string, string>>(vault.Read()) ?? []
                : [];
        }
        catch (Exception failure) when (failure is IOException or JsonException)
        {
            ErrorTracking.RecordException(
                "CredentialsUnreadable",
                $"The saved login cannot be read ({failure.GetType().Name}); the player has to log in again.");
            WereLost = true;
            return [];
        }
    }

    private void Save(byte[] secrets)
    {
        if (!fileVault.IsInUse && SystemVault is not null && Write(SystemVault, secrets) is null)
            return;
        if (Write(fileVault, secrets) is { } problem)
            ErrorTracking.RecordException("CredentialsNotSaved", $"The login cannot be saved; check the data folder. {problem}");
    }

    /// <returns>What went wrong, if anything did.</returns>
    private static string? Write(ISecretVault vault, byte[] secrets)
    {
        try
        {
            vault.Write(secrets);
            return null;
        }
        catch (IOException failure)
        {
            ErrorTracking.Log($"{vault.GetType().Name} cannot be written: {failure.Message}");
            return failure.Message;
        }
    }
}
