/*
 * Encrypts one block of bytes into credentials.bin with the key from credentials.key, and decrypts
 * it again. Write takes or makes the key first, then replaces the whole file. Read needs both
 * files to match, and reports damage as an IOException, which is what TwinVault and SecretDrawer
 * catch.
 */
using System.Security.Cryptography;

namespace Tessary.Client.Core.Accounts.Credentials;

/// <summary>
/// Keeps secrets in a file that is encrypted with AES-GCM. The random key is in a second file. Other users of the computer cannot
/// read these files, but every program of the same user can.
/// </summary>
public sealed class EncryptedFileVault(string folder) : ISecretVault
{
    /// <summary>
    /// The file holds the nonce, then the tag, then the encrypted secrets: 100 bytes of secrets
    /// make a file of 12 + 16 + 100 = 128 bytes.
    /// </summary>
    private const int KeySize = 32, NonceSize = 12, TagSize = 16, HeadSize = NonceSize + TagSize;

    private readonly string file = Path.Combine(folder, "credentials.bin"), keyFile = Path.Combine(folder, "credentials.key");

    public bool IsInUse => File.Exists(file);

    public byte[] Read()
    {
        try
        {
            var stored = File.ReadAllBytes(file).AsSpan();
            // A file shorter than HeadSize makes this slice throw an ArgumentException, which
            // becomes an IOException below.
            var secrets = new byte[stored[HeadSize..].Length];
            using var cipher = new AesGcm(File.ReadAllBytes(keyFile), TagSize);
            cipher.Decrypt(stored[..NonceSize], stored[HeadSize..], stored[NonceSize..HeadSize], secrets);
            return secrets;
        }
        catch (Exception failure) when (failure is CryptographicException or ArgumentException or UnauthorizedAccessException)
        {
            throw new IOException(failure.Message, failure);
        }
    }

    public void Write(byte[] secrets)
    {
        try
        {
            var stored = new byte[HeadSize + secrets.Length].AsSpan();
            // AES-GCM must not use a nonce twice with the same key, so each write draws a new one.
            RandomNumberGenerator.Fill(stored[..NonceSize]);
            using var cipher = new AesGcm(ReadOrMakeKey(), TagSize);
            cipher.Encrypt(stored[..NonceSize], secrets, stored[HeadSize..], stored[NonceSize..HeadSize]);
            WholeFile.Write(file, stored, ownerOnly: true);
        }
        catch (UnauthorizedAccessException failure)
        {
            throw new IOException(failure.Message, failure);
        }
    }

    private byte[] ReadOrMakeKey()
    {
        // A key of the wrong length is replaced. Whatever was encrypted with the earlier key then
        // cannot be decrypted.
        if (File.Exists(keyFile) && File.ReadAllBytes(keyFile) is { Length: KeySize } known)
            return known;
        var key = RandomNumberGenerator.GetBytes(KeySize);
        WholeFile.Write(keyFile, key, ownerOnly: true);
        return key;
    }
}
