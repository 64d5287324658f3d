/*
 * Names the push environment that is passed along when a device token is registered.
 */
namespace Tessary.Client.Core.Libraries.Notifications;

public enum NotificationsEnvironment
{
    None,
    Staging,
    Production,
}
