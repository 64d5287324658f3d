using Tessary.Client.Core.Accounts.Credentials;

namespace Tessary.Client.Tests.Core.Accounts;

/// <summary>Stands in for the system's storage.</summary>
internal sealed class Keyring : ISecretVault
{
    /// <summary>The longest wait for the user's answer. Only a test that has failed waits so long.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(1);

    private byte[]? stored;

    /// <summary>Set once the user has typed the storage's password. Null if the storage asks for none.</summary>
    public ManualResetEventSlim? Answered { get; set; }

    public int ReadCount { get; private set; }

    public bool IsLocked { get; set; }

    /// <summary>Whether only reading fails, as when the user types the storage's password too late for it.</summary>
    public bool IsUnreadable { get; set; }

    public bool IsInUse => stored is not null;

    public byte[] Read()
    {
        ReadCount++;
        Answered?.Wait(Patience);
        return IsLocked || IsUnreadable ? throw new IOException("Locked.") : stored!;
    }

    public void Write(byte[] secrets)
    {
        Answered?.Wait(Patience);
        stored = IsLocked ? throw new IOException("Locked.") : secrets;
    }
}
