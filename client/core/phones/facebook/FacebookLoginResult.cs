namespace Tessary.Client.Core.Phones.Facebook;

/// <summary>How a sign-in ended. Either token may be missing; both are secrets.</summary>
public sealed class FacebookLoginResult
{
    /// <summary>Empty after a success.</summary>
    public string? Error { get; init; }

    public bool Cancelled { get; init; }

    public (string Token, DateTime Expiry)? AccessToken { get; init; }

    public (string Token, string Nonce)? AuthenticationToken { get; init; }
}
