using System.Security.Cryptography;
using System.Text;
using Microsoft.Identity.Client.Extensions.Msal;

namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>
/// The operating system's credential storage: the Secret Service on Linux, the Keychain on macOS, and on Windows a file that is
/// encrypted with the user's key.
/// </summary>
public sealed class SystemVault(string folder) : ISecretVault
{
    private const string Service = "Tessary", FileName = "credentials.system";

    /// <summary>
    /// The time limit for reading or writing. A locked storage asks for its password, and nobody may be there to type it.
    /// </summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(20);

    /// <summary>
    /// Whether secrets were ever saved. Saving always creates a file, even if the system keeps the secrets elsewhere.
    /// </summary>
    public bool IsInUse => File.Exists(Path.Combine(folder, FileName));

    public byte[] Read() => Use(storage => storage.ReadData());

    public void Write(byte[] secrets)
    {
        // Reads the secrets back, because a write to a missing or locked keyring may fail without an exception.
        var stored = Use(storage =>
        {
            storage.WriteData(secrets);
            return storage.ReadData();
        });
        if (!stored.SequenceEqual(secrets))
            throw new IOException("The system's credential storage did not keep what it was given.");
    }

    private byte[] Use(Func<Storage, byte[]> work)
    {
        // Each data folder has its own entry in the credential storage.
        var account = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(Path.GetFullPath(folder))), 0, 8);
        var answer = Task.Run(() => work(Storage.Create(new StorageCreationPropertiesBuilder(FileName, folder)
            .WithMacKeyChain(Service, account)
            .WithLinuxKeyring(
                "tessary.credentials", MsalCacheHelper.LinuxKeyRingDefaultCollection, "Tessary's saved login",
                new("service", Service), new("account", account))
            .Build())));
        try
        {
            return answer.WaitAsync(Patience).GetAwaiter().GetResult();
        }
        catch (Exception failure) when (failure is not IOException)
        {
            throw new IOException(failure.Message, failure);
        }
    }
}
