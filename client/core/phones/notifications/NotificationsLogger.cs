/*
 * Supplies log tags for notifications; the receiver and the service log under
 * Notifications_Engine.
 */
namespace Tessary.Client.Core.Phones.Notifications;

[LoggerTag]
public enum NotificationsLogger
{
    Notifications_Engine,
    Notifications_Native,
}
