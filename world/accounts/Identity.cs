namespace Tessary.World.Accounts;

/// <summary>
/// Computes the digest by which an account is found. This server cannot ask sign-in providers who owns a token. So the token
/// itself identifies the account, and a user id without its token is useless.
/// </summary>
internal static class Identity
{
    public static byte[] Facebook(string? token) => Of("facebook", token);

    public static byte[] Apple(string? subject, string? token) => Of($"apple:{subject?.Length}:{subject}", token);

    /// <summary>
    /// Identifies a guest by password. If a client repeats a registration because the reply was lost, it gets the same account
    /// again. Null if the password could be guessed.
    /// </summary>
    public static byte[]? Guest(string password) => Secrets.IsGenerated(password) ? Of("guest", password) : null;

    private static byte[] Of(string provider, string? token) => string.IsNullOrEmpty(token)
        ? throw new RefusalException("Sign-in failed", "The sign-in did not go through. Please try it again.")
        : Secrets.Digest($"{provider}:{token}");
}
