/*
 * Tells local notifications from remote ones; gateway registration requires LocalAndRemote.
 */
namespace Tessary.Client.Core.Phones.Notifications;

public enum NotificationsType
{
    None,
    LocalOnly,
    LocalAndRemote,
}
