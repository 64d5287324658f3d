/*
 * Grades a channel's importance with explicit numbers; 1 is not among them.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public enum NotificationsChannelImportance
{
    None = 0,
    Low = 2,
    Default = 3,
    High = 4,
}
