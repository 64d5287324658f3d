namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>A protected place for one block of bytes.</summary>
public interface ISecretVault
{
    /// <summary>Whether it has been written before; asking never prompts the user.</summary>
    bool IsInUse { get; }

    /// <exception cref="IOException">It is locked, damaged or out of reach.</exception>
    byte[] Read();

    /// <inheritdoc cref="Read"/>
    void Write(byte[] secrets);
}
