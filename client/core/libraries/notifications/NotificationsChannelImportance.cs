/*
 * Importance levels of a notification channel, with explicit numbers that skip 1.
 */
namespace Tessary.Client.Core.Libraries.Notifications;

public enum NotificationsChannelImportance
{
    None = 0,
    Low = 2,
    Default = 3,
    High = 4,
}
