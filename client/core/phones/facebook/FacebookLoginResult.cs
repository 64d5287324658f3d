namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>The result of a sign-in. Both tokens are secret, and either token can be missing.</summary>
public sealed class FacebookLoginResult
{
    /// <summary>Empty after a success.</summary>
    public string? Error { get; init; }

    public bool Cancelled { get; init; }

    public (string Token, DateTime Expiry)? AccessToken { get; init; }

    public (string Token, string Nonce)? AuthenticationToken { get; init; }
}
