using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Tessary.World.Storage;

namespace Tessary.World.Accounts;

/// <summary>
/// Tokens and passwords are stored as digests only. Looking a token up by its digest also tells nothing about the token through
/// the time it takes.
/// </summary>
internal static class Secrets
{
    private const int TokenLength = 64;
    private const int RoundsForChosenPasswords = 220_000;

    public static string NewToken() => RandomNumberGenerator.GetHexString(TokenLength, lowercase: true);

    public static byte[] Digest(string? token) => SHA256.HashData(Encoding.UTF8.GetBytes(token ?? ""));

    public static bool Matches(string? token, byte[] digest) => CryptographicOperations.FixedTimeEquals(Digest(token), digest);

    /// <summary>
    /// Whether a password is 256 random bits, as a client makes them up for guests. Nobody can guess one of these.
    /// </summary>
    public static bool IsGenerated(string password) => password.Length == TokenLength && password.All(char.IsAsciiHexDigitLower);

    public static string HashPassword(string password)
    {
        var rounds = IsGenerated(password) ? 1 : RoundsForChosenPasswords;
        var salt = RandomNumberGenerator.GetBytes(16);
        return $"{rounds}:{Convert.ToBase64String(salt)}:{Convert.ToBase64String(Derive(password, salt, rounds))}";
    }

    public static bool VerifyPassword(string? password, string? hash) =>
        password is not null && hash?.Split(':') is [var rounds, var salt, var key]
        && CryptographicOperations.FixedTimeEquals(
            Derive(password, Convert.FromBase64String(salt), int.Parse(rounds, CultureInfo.InvariantCulture)),
            Convert.FromBase64String(key));

    private static byte[] Derive(string password, byte[] salt, int rounds) => Database.IsTransacting
        ? throw new InvalidOperationException("A password takes long: see to it before the transaction, for which everybody waits.")
        : Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(password), salt, rounds, HashAlgorithmName.SHA512, 32);
}
