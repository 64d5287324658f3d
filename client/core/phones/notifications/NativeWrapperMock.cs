namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>
/// Imitates the system's notifications. It is initialised at once, and every scheduled notification arrives immediately, with a
/// fixed text.
/// </summary>
public sealed class NativeWrapperMock : INativeWrapper
{
    private NotificationsReceiver? receiver;

    public void Initialize(NotificationsConfiguration configuration, NotificationsReceiver receiver)
    {
        this.receiver = receiver;
        receiver.OnInitializationSuccessful();
    }

    public string? GetDeviceToken() => receiver is null ? null : "MockDeviceToken";

    public void ScheduleLocalNotification(NotificationDetails details) =>
        receiver?.Engine_OnNotificationReceived(new ReceivedNotification("MockTitle", "MockContent"));
}
