/*
 * Holds the parts of a Game Center signature, read from JSON.
 */
using System.Text.Json;

namespace Tessary.Client.Core.Phones.SingleSignOn;

public sealed class SingleSignOnVerificationSignatureGameCenter : ISingleSignOnSignature
{
    public string? PublicKeyUrl { get; init; }

    public string? Signature { get; init; }

    public string? Salt { get; init; }

    public ulong Timestamp { get; init; }

    /// <summary>
    /// A null argument is read as the JSON literal null, which gives an object with null texts and
    /// timestamp 0. Malformed or empty text throws a JsonException.
    /// </summary>
    public static SingleSignOnVerificationSignatureGameCenter ParseSignature(string? json) =>
        JsonSerializer.Deserialize<SingleSignOnVerificationSignatureGameCenter>(json ?? "null") ?? new();
}
