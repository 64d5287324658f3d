/*
 * Pairs an error code with a message, and prints both for logs.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public sealed record NotificationsError(NotificationsErrorCode ErrorCode, string Message)
{
    public override string ToString() => $"ErrorCode: {ErrorCode} ErrorMessage: {Message}";
}
