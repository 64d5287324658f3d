/*
 * Describes a failure status as a fatal error; the status is kept as ErrorCode, which the log
 * message then prints.
 */
namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The reply has a status that means failure.</summary>
public sealed class InvalidServerResponseCodeError(int status) : BrixError(isRetryable: false, isFatal: true, status)
{
    public override string GetLogMessage() => $"Server responded with non 200 response code: {ErrorCode}";

    public override string GetUserMessage() => this._("MOBILE_31|The server is temporarily not responding, please try again!");
}
