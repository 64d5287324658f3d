/*
 * Wraps the Play Games token as a signature; ParseSignature does no decoding, so Token equals the
 * text.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public sealed class SingleSignOnVerificationSignaturePlayGames : ISingleSignOnSignature
{
    public string? Token { get; init; }

    public static SingleSignOnVerificationSignaturePlayGames ParseSignature(string? text) => new() { Token = text };
}
