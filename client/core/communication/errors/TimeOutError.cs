namespace Tessary.Client.Core.Communication.Errors;

/// <summary>No reply came, be it for lack of time or of a connection.</summary>
public sealed class TimeOutError(string? requestData, TimeSpan? timeout = null) : BrixError(isRetryable: true, isFatal: false)
{
    private string Seconds => timeout is { } limit ? $"{(int)limit.TotalSeconds}" : " unknown ";

    public override string GetLogMessage() => $"Request Timed out (>{Seconds} sec): Request {FilterOutPassword(requestData)}";

    public override string GetUserMessage() => this._("MOBILE_31|The request timed out, please check your internet connection!");
}
