namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>A protected storage for one block of bytes.</summary>
public interface ISecretVault
{
    /// <summary>Whether anything was ever saved. Reading this property never asks the user for a password.</summary>
    bool IsInUse { get; }

    /// <exception cref="IOException">The storage is locked, damaged or not available.</exception>
    byte[] Read();

    /// <inheritdoc cref="Read"/>
    void Write(byte[] secrets);
}
