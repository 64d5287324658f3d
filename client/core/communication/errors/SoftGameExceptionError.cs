using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Communication.Errors;

/// <summary>A refusal that the session survives.</summary>
public sealed class SoftGameExceptionError(SoftGameExceptionVO exception)
    : BrixError(isRetryable: false, isFatal: false, exception.code)
{
    public override string GetLogMessage() => $"{exception.title} {exception.message}";

    public override string GetUserMessage() => exception.message ?? "";
}
