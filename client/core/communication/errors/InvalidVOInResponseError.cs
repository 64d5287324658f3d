/*
 * Describes a reply of the wrong type as a fatal error. The log names both types; if actual is
 * null, nothing follows "was: ".
 */
namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The reply holds something else than expected, or nothing.</summary>
public sealed class InvalidVOInResponseError(Type expected, Type? actual) : BrixError(isRetryable: false, isFatal: true)
{
    public override string GetLogMessage() =>
        $"Unexpected Server answer VO expected: {expected.GetTypeNameIncludingGenerics()} "
        + $"was: {actual?.GetTypeNameIncludingGenerics()}";

    public override string GetUserMessage() => this._("MOBILE_31|Invalid server response - please log out and try again!");
}
