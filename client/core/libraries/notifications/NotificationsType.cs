/*
 * Chooses between no notifications, local ones only, and local and remote ones.
 */
namespace Tessary.Client.Core.Libraries.Notifications;

public enum NotificationsType
{
    None,
    LocalOnly,
    LocalAndRemote,
}
