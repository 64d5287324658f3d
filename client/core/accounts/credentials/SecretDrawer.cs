using System.Text.Json;

namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>Saves any number of secrets in one vault, each under a name. Safe on any thread.</summary>
internal sealed class SecretDrawer(ISecretVault vault)
{
    private readonly Lock gate = new();
    private bool isBehind;

    /// <inheritdoc cref="ISecretVault.IsInUse"/>
    public bool IsInUse => vault.IsInUse;

    /// <summary>Whether the vault holds saved secrets that cannot be read.</summary>
    public bool WasLost { get; private set; }

    private Dictionary<string, string> Secrets => field ??= Load();

    public string? Find(string key)
    {
        lock (gate)
            return Secrets.GetValueOrDefault(key);
    }

    /// <summary>
    /// Saves the secret, or deletes it if it is null. If the vault cannot be written, the next call tries again.
    /// </summary>
    /// <returns>The error message, or null if there was no error.</returns>
    public string? Put(string key, string? secret)
    {
        lock (gate)
        {
            if (!isBehind && Find(key) == secret)
                return null;
            if (secret is null)
                Secrets.Remove(key);
            else
                Secrets[key] = secret;
            try
            {
                isBehind = true;
                vault.Write(JsonSerializer.SerializeToUtf8Bytes(Secrets));
                isBehind = false;
                return null;
            }
            catch (IOException failure)
            {
                ErrorTracking.Log($"{vault.GetType().Name} cannot be written: {failure.Message}");
                return failure.Message;
            }
        }
    }

    /// <summary>Deletes the secret, unless it has changed meanwhile.</summary>
    public void Remove(string key, string secret)
    {
        lock (gate)
        {
            if (Find(key) == secret)
                Put(key, null);
        }
    }

    private Dictionary<string, string> Load()
    {
        try
        {
            return vault.IsInUse ? JsonSerializer.Deserialize<Dictionary<string, string>>(vault.Read()) ?? [] : [];
        }
        catch (Exception failure) when (failure is IOException or JsonException)
        {
            ErrorTracking.RecordException(
                "CredentialsUnreadable",
                $"{vault.GetType().Name} cannot be read ({failure.GetType().Name}); the player may have to log in again.");
            WasLost = true;
            return [];
        }
    }
}
