/*
 * Names the environment that the service passes on with a gateway registration.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public enum NotificationsEnvironment
{
    None,
    Staging,
    Production,
}
