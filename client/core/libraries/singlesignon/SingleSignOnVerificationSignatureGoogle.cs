/*
 * Wraps Google's sign-in token as a signature; ParseSignature copies the text to Token, and null
 * stays null.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public sealed class SingleSignOnVerificationSignatureGoogle : ISingleSignOnSignature
{
    public string? Token { get; init; }

    public static SingleSignOnVerificationSignatureGoogle ParseSignature(string? text) => new() { Token = text };
}
