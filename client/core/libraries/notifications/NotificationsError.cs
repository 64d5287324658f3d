/*
 * Pairs an error code with its message; ToString replaces the record's generated format.
 */
namespace Tessary.Client.Core.Libraries.Notifications;

public sealed record NotificationsError(NotificationsErrorCode ErrorCode, string Message)
{
    public override string ToString() => $"ErrorCode: {ErrorCode} ErrorMessage: {Message}";
}
