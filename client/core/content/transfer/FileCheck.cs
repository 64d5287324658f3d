using System.Security.Cryptography;

namespace Tessary.Client.Core.Content.Transfer;

public static class FileCheck
{
    /// <summary>Whether the bytes are the file that a manifest describes. Safe on any thread.</summary>
    /// <param name="sha256">In hexadecimal. Where a manifest gives none, only the size counts.</param>
    public static bool Matches(ReadOnlySpan<byte> bytes, long size, string? sha256) => bytes.Length == size
        && (string.IsNullOrEmpty(sha256)
            || sha256.Equals(Convert.ToHexString(SHA256.HashData(bytes)), StringComparison.OrdinalIgnoreCase));
}
