using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Tests.Core.Accounts;

/// <summary>Stands in for the system's storage.</summary>
internal sealed class Keyring : ISecretVault
{
    private byte[]? stored;

    public bool IsLocked { get; set; }

    /// <summary>Whether only reading fails, as when the user types the storage's password too late for it.</summary>
    public bool IsUnreadable { get; set; }

    public bool IsInUse => stored is not null;

    public byte[] Read() => IsLocked || IsUnreadable ? throw new IOException("Locked.") : stored!;

    public void Write(byte[] secrets) => stored = IsLocked ? throw new IOException("Locked.") : secrets;
}
