namespace Tessary.World.Accounts;

/// <summary>
/// Computes the digest by which an account is found. Each digest includes a secret, because a user id alone proves nothing.
/// </summary>
internal static class Identity
{
    public static byte[] Facebook(string? token) => Of("facebook", token);

    public static byte[] Apple(string? subject, string? token) => Of($"apple:{subject?.Length}:{subject}", token);

    /// <summary>Identifies a guest by the password that the client has generated. Returns null for any other password.</summary>
    public static byte[]? Guest(string password) => Secrets.IsGenerated(password) ? Of("guest", password) : null;

    private static byte[] Of(string provider, string? token) => string.IsNullOrEmpty(token)
        ? throw new RefusalException("Sign-in failed", "The sign-in did not go through. Please try it again.")
        : Secrets.Digest($"{provider}:{token}");
}
