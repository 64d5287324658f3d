/*
 * Separates the notification code from the operating system. Initialize hands over the receiver,
 * through which results and notifications come back. Methods with an empty body are optional: a
 * system without such a feature inherits them and ignores the call.
 */
namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>The operating system's notifications. They are reported to the <see cref="NotificationsReceiver"/>.</summary>
public interface INativeWrapper
{
    void Initialize(NotificationsConfiguration configuration, NotificationsReceiver receiver);

    string? GetDeviceToken();

    void ScheduleLocalNotification(NotificationDetails details);

    void AddChannel(NotificationChannel channel)
    {
    }

    void RemoveChannel(string channelId)
    {
    }

    void ClearAllReceivedNotifications()
    {
    }

    void CancelScheduledLocalNotification(int notificationId)
    {
    }

    void CancelAllScheduledLocalNotifications()
    {
    }
}
