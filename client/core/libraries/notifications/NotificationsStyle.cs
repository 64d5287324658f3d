/*
 * Styles of a notification's text, with explicit numbers that skip 1.
 */
namespace Tessary.Client.Core.Libraries.Notifications;

public enum NotificationsStyle
{
    None = 0,
    BigTextStyle = 2,
}
