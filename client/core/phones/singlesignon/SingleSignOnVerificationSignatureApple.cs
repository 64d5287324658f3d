/*
 * Wraps Apple's token text unchanged; a null text gives a null Token.
 */
namespace Tessary.Client.Core.Phones.SingleSignOn;

public sealed class SingleSignOnVerificationSignatureApple : ISingleSignOnSignature
{
    public string? Token { get; init; }

    public static SingleSignOnVerificationSignatureApple ParseSignature(string? text) => new() { Token = text };
}
