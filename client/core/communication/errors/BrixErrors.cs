using Tessary.Api.Records;
using Tessary.Client.Core.Communication.Http;

namespace Tessary.Client.Core.Communication.Errors;

/// <summary>The server has refused a login or a similar request, for example because of a wrong password.</summary>
public sealed class ClientExceptionError(ClientExceptionVO exception, bool shouldLogOut)
    : BrixError(isRetryable: false, isFatal: shouldLogOut, exception.code)
{
    public override string GetLogMessage() => $"{exception.title} {exception.message}";

    public override string GetUserMessage() => exception.message ?? "";
}

/// <summary>A request has failed and cannot be repeated.</summary>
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

/// <summary>The store has sent invalid products.</summary>
public sealed class InvalidProductsError() : BrixError(isRetryable: false, isFatal: false)
{
    public override string GetLogMessage() => "Received Invalid Products from store";

    public override string GetUserMessage() => "Problems loading shop products - please try again";
}

/// <summary>The reply cannot be read.</summary>
public sealed class InvalidResponseFormatError(Type expected, string? answer) : BrixError(isRetryable: false, isFatal: true)
{
    public override string GetLogMessage() =>
        $"Invalid Format of server response. Expected {expected.GetTypeNameIncludingGenerics()} answer was: "
        + (string.IsNullOrEmpty(answer) ? "response text is empty" : FilterOutPassword(answer));

    public override string GetUserMessage() => this._("MOBILE_31|Invalid server response - please log out and try again!");
}

/// <summary>The reply has an HTTP status that means failure.</summary>
public sealed class InvalidServerResponseCodeError(int status) : BrixError(isRetryable: false, isFatal: true, status)
{
    public override string GetLogMessage() => $"Server responded with non 200 response code: {ErrorCode}";

    public override string GetUserMessage() => this._("MOBILE_31|The server is temporarily not responding, please try again!");
}

/// <summary>The reply does not contain the expected kind of data.</summary>
public sealed class InvalidVOInResponseError(Type expected, Type? actual) : BrixError(isRetryable: false, isFatal: true)
{
    public override string GetLogMessage() =>
        $"Unexpected Server answer VO expected: {expected.GetTypeNameIncludingGenerics()} "
        + $"was: {actual?.GetTypeNameIncludingGenerics()}";

    public override string GetUserMessage() => this._("MOBILE_31|Invalid server response - please log out and try again!");
}

/// <summary>A download has failed, but can be repeated.</summary>
public sealed class RetryableConnectionError(string? message, int responseCode)
    : BrixError(isRetryable: true, isFatal: false, responseCode)
{
    public override string GetLogMessage() => message ?? "";

    public override string GetUserMessage() => "";
}

/// <summary>The session has ended.</summary>
public class SessionTimeOutError(RedirectVO? redirect = null) : BrixError(isRetryable: false, isFatal: true)
{
    public override string GetLogMessage() => $"Session timed out: {redirect?.message}";

    public override string GetUserMessage() => $"{this._("Session Timed Out")}. {redirect?.message}";
}

/// <summary>The server has refused a request, but the session continues.</summary>
public sealed class SoftGameExceptionError(SoftGameExceptionVO exception)
    : BrixError(isRetryable: false, isFatal: false, exception.code)
{
    public override string GetLogMessage() => $"{exception.title} {exception.message}";

    public override string GetUserMessage() => exception.message ?? "";
}

/// <summary>No reply has arrived in time, or there is no connection.</summary>
public sealed class TimeOutError(string? requestData, TimeSpan? timeout = null) : BrixError(isRetryable: true, isFatal: false)
{
    private string Seconds => timeout is { } limit ? $"{(int)limit.TotalSeconds}" : " unknown ";

    public override string GetLogMessage() => $"Request Timed out (>{Seconds} sec): Request {FilterOutPassword(requestData)}";

    public override string GetUserMessage() => this._("MOBILE_31|The request timed out, please check your internet connection!");
}

/// <summary>The request was not sent, because an earlier one was lost. The server must receive all requests in order.</summary>
public sealed class NotSentError() : BrixError(isRetryable: true, isFatal: false)
{
    public override string GetLogMessage() => "Request not sent: the one before it was lost";

    public override string GetUserMessage() => "";
}
