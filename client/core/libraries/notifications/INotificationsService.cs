namespace Tessary.Client.Core.Libraries.Notifications;

/// <summary>Local notifications, and the device's token for remote ones.</summary>
public interface INotificationsService
{
    bool IsInitialized { get; }

    /// <summary>Null or empty if the device cannot receive pushes.</summary>
    string? DeviceToken { get; }

    /// <summary>The outcome may reach the callbacks before this returns. Once it succeeded, the first callbacks stay.</summary>
    /// <param name="network">Needed only to register at the push gateway.</param>
    void Initialize(
        NotificationsConfiguration configuration,
        INotificationsServiceCallbacks callbacks,
        INotificationsNetwork? network = null);

    void ScheduleLocalNotification(NotificationDetails details);

    void CancelLocalNotification(int notificationId);

    void CancelAllScheduledNotifications();

    void ClearAllReceivedNotifications();

    void AddChannel(NotificationChannel channel);

    void RemoveChannel(string channelId);
}
