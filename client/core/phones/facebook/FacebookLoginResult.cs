namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>The result of a sign-in, with up to two secret tokens.</summary>
public sealed class FacebookLoginResult
{
    /// <summary>Null or empty after a success.</summary>
    public string? Error { get; init; }

    public bool Cancelled { get; init; }

    public (string Token, DateTime Expiry)? AccessToken { get; init; }

    public (string Token, string Nonce)? AuthenticationToken { get; init; }
}
