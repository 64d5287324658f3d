namespace Tessary.Client.Core.Communication.Errors;

/// <summary>A download failed and may be tried again.</summary>
public sealed class RetryableConnectionError(string? message, int responseCode)
    : BrixError(isRetryable: true, isFatal: false, responseCode)
{
    public override string GetLogMessage() => message ?? "";

    public override string GetUserMessage() => "";
}
