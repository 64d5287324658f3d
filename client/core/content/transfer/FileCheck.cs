using System.Security.Cryptography;

namespace Tessary.Client.Core.Content.Transfer;

public static class FileCheck
{
    /// <summary>Whether the bytes have the size and the checksum that a manifest states. Can be called on any thread.</summary>
    /// <param name="sha256">The expected checksum in hexadecimal. If it is null or empty, only the size is compared.</param>
    public static bool Matches(ReadOnlySpan<byte> bytes, long size, string? sha256) => bytes.Length == size
        && (string.IsNullOrEmpty(sha256)
            || sha256.Equals(Convert.ToHexString(SHA256.HashData(bytes)), StringComparison.OrdinalIgnoreCase));
}
