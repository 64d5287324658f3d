/*
 * Keeps two vaults in step: reading repairs a failed or missing copy from the other one, and
 * writing goes to the first vault before the second.
 */
namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>Saves the same secrets in two vaults. The second vault is read if the first one is damaged or missing.</summary>
public sealed class TwinVault(ISecretVault first, ISecretVault second) : ISecretVault
{
    public bool IsInUse => first.IsInUse || second.IsInUse;

    public byte[] Read()
    {
        byte[] secrets;
        try
        {
            secrets = first.Read();
            if (!second.IsInUse)
                TryWrite(second, secrets);
        }
        catch (IOException failure) when (second.IsInUse)
        {
            // Reached only if the second vault is in use; otherwise the first vault's exception
            // goes to the caller. If this read fails too, its exception does.
            ErrorTracking.Log($"The saved login was read from its copy: {failure.Message}");
            secrets = second.Read();
            TryWrite(first, secrets);
        }

        return secrets;
    }

    public void Write(byte[] secrets)
    {
        // A failure here reaches the caller before the second vault is touched, so that one keeps
        // the previous secrets.
        first.Write(secrets);
        TryWrite(second, secrets);
    }

    private static void TryWrite(ISecretVault vault, byte[] secrets)
    {
        try
        {
            vault.Write(secrets);
        }
        catch (IOException failure)
        {
            ErrorTracking.Log($"One of the two copies of the saved login cannot be written: {failure.Message}");
        }
    }
}
