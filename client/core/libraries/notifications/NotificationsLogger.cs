/*
 * Log tags that keep the engine's and the native side's notification messages apart.
 */
namespace Tessary.Client.Core.Libraries.Notifications;

[LoggerTag]
public enum NotificationsLogger
{
    Notifications_Engine,
    Notifications_Native,
}
