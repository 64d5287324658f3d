namespace Tessary.World.Accounts;

/// <summary>
/// The digest by which an account is recognised without a name. This server cannot ask sign-in providers who owns a token, so the
/// token itself is the credential: the same token finds the same account, and a user id without its token finds nothing.
/// </summary>
internal static class Identity
{
    public static byte[] Facebook(string? token) => Of("facebook", token);

    public static byte[] Apple(string? subject, string? token) => Of($"apple:{subject?.Length}:{subject}", token);

    /// <summary>
    /// Lets a registration that is repeated after a lost reply find its account. Null for a guessable password.
    /// </summary>
    public static byte[]? Guest(string password) => Secrets.IsGenerated(password) ? Of("guest", password) : null;

    private static byte[] Of(string provider, string? token) => string.IsNullOrEmpty(token)
        ? throw new RefusalException("Sign-in failed", "The sign-in did not go through. Please try it again.")
        : Secrets.Digest($"{provider}:{token}");
}
