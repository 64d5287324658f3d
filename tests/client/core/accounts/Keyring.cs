using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Tests.Core.Accounts;

/// <summary>Stands in for the system's storage.</summary>
internal sealed class Keyring : ISecretVault
{
    private byte[]? stored;

    public bool IsLocked { get; set; }

    public bool IsInUse => stored is not null;

    public byte[] Read() => IsLocked ? throw new IOException("Locked.") : stored!;

    public void Write(byte[] secrets) => stored = IsLocked ? throw new IOException("Locked.") : secrets;
}
