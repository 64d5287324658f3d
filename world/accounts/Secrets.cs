using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using Tessary.World.Storage;

namespace Tessary.World.Accounts;

/// <summary>
/// Creates and checks tokens and passwords. Only their digests are stored, which also protects tokens against timing attacks.
/// </summary>
internal static class Secrets
{
    private const int TokenLength = 64;
    private const int RoundsForChosenPasswords = 220_000;

    public static string NewToken() => RandomNumberGenerator.GetHexString(TokenLength, lowercase: true);

    public static byte[] Digest(string? token) => SHA256.HashData(Encoding.UTF8.GetBytes(token ?? ""));

    public static bool Matches(string? token, byte[] digest) => CryptographicOperations.FixedTimeEquals(Digest(token), digest);

    /// <summary>
    /// Whether a password looks like those that clients generate for guests. They have 256 random bits, so nobody can guess them.
    /// </summary>
    public static bool IsGenerated(string password) => password.Length == TokenLength && password.All(char.IsAsciiHexDigitLower);

    public static string HashPassword(string password)
    {
        var rounds = IsGenerated(password) ? 1 : RoundsForChosenPasswords;
        var salt = RandomNumberGenerator.GetBytes(16);
        return $"{rounds}:{Convert.ToBase64String(salt)}:{Convert.ToBase64String(Derive(password, salt, rounds))}";
    }

    public static bool VerifyPassword(string? password, string? hash)
    {
        return password is not null && hash?.Split(':') is [var rounds, var salt, var key]

            // Older clients put a blank at the end of a password that was pasted with its line break. Players cannot see it.
            && (Fits(password) || Fits(password + " "));

        bool Fits(string text) => CryptographicOperations.FixedTimeEquals(
            Derive(text, Convert.FromBase64String(salt), int.Parse(rounds, CultureInfo.InvariantCulture)),
            Convert.FromBase64String(key));
    }

    private static byte[] Derive(string password, byte[] salt, int rounds) => Database.IsTransacting
        ? throw new InvalidOperationException("A password takes long: see to it before the transaction, for which everybody waits.")
        : Rfc2898DeriveBytes.Pbkdf2(Encoding.UTF8.GetBytes(password), salt, rounds, HashAlgorithmName.SHA512, 32);
}
