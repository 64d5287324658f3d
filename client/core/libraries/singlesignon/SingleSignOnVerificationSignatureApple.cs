/*
 * Wraps Apple's sign-in token as a signature; ParseSignature keeps the text as it is.
 */
namespace Tessary.Client.Core.Libraries.SingleSignOn;

public sealed class SingleSignOnVerificationSignatureApple : ISingleSignOnSignature
{
    public string? Token { get; init; }

    public static SingleSignOnVerificationSignatureApple ParseSignature(string? text) => new() { Token = text };
}
