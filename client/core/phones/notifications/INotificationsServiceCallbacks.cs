namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>Tells the game what happens to notifications. Called on the main thread.</summary>
public interface INotificationsServiceCallbacks
{
    void OnInitializationSuccessful();

    void OnInitializationFailed(NotificationsError error);

    void OnGatewayRegistrationSuccessful();

    void OnGatewayRegistrationFailed(NotificationsError error);

    void OnOpenedFromNotification(ReceivedNotification notification);

    void OnNotificationReceived(ReceivedNotification notification);
}
