namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>Succeeds at once, and answers every scheduled notification at once with a fixed one.</summary>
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
