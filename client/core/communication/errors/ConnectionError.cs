/*
 * Describes a failed exchange as a fatal error that takes its code from the reply's status. The
 * log gets both texts with passwords and session tokens masked, while the player sees a fixed,
 * general message.
 */
using Tessary.Client.Core.Communication.Http;

namespace Tessary.Client.Core.Communication.Errors;

/// <summary>An exchange went wrong beyond repair.</summary>
public sealed class ConnectionError(HttpPost request, HttpReply response)
    : BrixError(isRetryable: false, isFatal: true, response.StatusCode)
{
    public override string GetLogMessage() =>
        $"Connection Error (>status code: {ErrorCode}):\nRequest: {FilterOutPassword(request.Text)} "
        + $"\nResponse: {FilterOutPassword(response.Text)}";

    public override string GetUserMessage() => this._(
        "MOBILE_31|Communication with the server went wrong, please try again later! "
        + "If this problem persist please restart the App!");
}
