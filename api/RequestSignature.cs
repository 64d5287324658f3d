using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Tessary.Api;

/// <summary>
/// The signature before the JSON text of a batch of requests. The server demands a shortened MD5 hash.
/// </summary>
public static class RequestSignature
{
    public const int USED_HASH_LENGTH = 10;

    /// <summary>The secret shared with the game server: the build setting <c>SigningSecret</c>. Never log it.</summary>
    public static string ConfiguredSecret { get; } = typeof(RequestSignature).Assembly
        .GetCustomAttributes<AssemblyMetadataAttribute>().Single(setting => setting.Key == "SigningSecret").Value!;

    public static string Compute(string csrfToken, string secret, ReadOnlySpan<byte> json)
    {
        using var digest = IncrementalHash.CreateHash(HashAlgorithmName.MD5);
        digest.AppendData(Encoding.UTF8.GetBytes(csrfToken + secret));
        digest.AppendData(json);
        return Convert.ToHexStringLower(digest.GetHashAndReset(), 0, USED_HASH_LENGTH / 2);
    }

    /// <summary>
    /// Returns whether the signature at the start of a body is right. If it is, <paramref name="json"/> is the text after it.
    /// </summary>
    public static bool TryVerify(ReadOnlySpan<byte> body, string csrfToken, string secret, out ReadOnlySpan<byte> json)
    {
        var isSigned = body.Length >= USED_HASH_LENGTH && CryptographicOperations.FixedTimeEquals(
            body[..USED_HASH_LENGTH], Encoding.ASCII.GetBytes(Compute(csrfToken, secret, body[USED_HASH_LENGTH..])));
        json = isSigned ? body[USED_HASH_LENGTH..] : default;
        return isSigned;
    }
}
