/*
 * Describes an unreadable reply as a fatal error. The log names the expected type and shows the
 * answer with secrets masked, or says that it was empty.
 */
namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The reply cannot be read.</summary>
public sealed class InvalidResponseFormatError(Type expected, string? answer) : BrixError(isRetryable: false, isFatal: true)
{
    public override string GetLogMessage() =>
        $"Invalid Format of server response. Expected {expected.GetTypeNameIncludingGenerics()} answer was: "
        + (string.IsNullOrEmpty(answer) ? "response text is empty" : FilterOutPassword(answer));

    public override string GetUserMessage() => this._("MOBILE_31|Invalid server response - please log out and try again!");
}
