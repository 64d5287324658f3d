using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Core.Communication.Errors;

/// <summary>A refusal before the world login, such as that of a wrong password.</summary>
public sealed class ClientExceptionError(ClientExceptionVO exception, bool shouldLogOut)
    : BrixError(isRetryable: false, isFatal: shouldLogOut, exception.code)
{
    public override string GetLogMessage() => $"{exception.title} {exception.message}";

    public override string GetUserMessage() => exception.message ?? "";
}
