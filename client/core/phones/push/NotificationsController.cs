/*
 * Starts the notification service and reports its token to the backend. A report needs both a
 * finished startup and a finished initialisation, which may come in either order, so the startup
 * signal and the initialisation callbacks all lead to RegisterPushNotificationsInBackend.
 * Whichever comes last sends the message. The remaining callbacks only write logs or do nothing.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Core.Phones.Notifications;

namespace Tessary.Client.Core.Phones.Push;

/// <summary>After each login, gives the server this device's push token, or tells it that there is none.</summary>
public sealed class NotificationsController(INotificationsService service, IStartupModelDataProvider startup)
    : QuorController, INotificationsServiceCallbacks
{
    /// <summary>
    /// Tells a failed initialisation from a pending one, since IsInitialized is false in both.
    /// </summary>
    private bool hasFailed;

    public void OnInitializationSuccessful() => RegisterOnceLoggedIn();

    public void OnInitializationFailed(NotificationsError error)
    {
        ErrorTracking.Log($"Push - Push notification registration failed: '{error}'");
        // Must be set before the next call, which would otherwise take the initialisation for
        // pending and send nothing.
        hasFailed = true;
        RegisterOnceLoggedIn();
    }

    public void OnOpenedFromNotification(ReceivedNotification notification) =>
        ErrorTracking.Log($"Push - OnOpenedFromNotification ReceivedNotification: '{notification}'");

    public void OnNotificationReceived(ReceivedNotification notification) =>
        ErrorTracking.Log($"Push - OnNotificationReceived ReceivedNotification: '{notification}'");

    public void OnGatewayRegistrationSuccessful()
    {
    }

    public void OnGatewayRegistrationFailed(NotificationsError error)
    {
    }

    [Inject]
    private void InitializePushNotifications(CityStartupProcessedSignal startupProcessed, AppEnteredForegroundSignal foreground)
    {
        Subscribe(startupProcessed, RegisterPushNotificationsInBackend);
        Subscribe(foreground, ClearNotificationBadge);
        ErrorTracking.Log("Push - Initializing NotificationService");
        service.Initialize(
            new NotificationsConfiguration(NotificationsEnvironment.Production, NotificationsType.LocalAndRemote, false), this);
        // Does nothing if the initialisation is still pending; a later return to the foreground
        // then clears the notifications.
        ClearNotificationBadge();
    }

    private void ClearNotificationBadge()
    {
        if (service.IsInitialized)
            service.ClearAllReceivedNotifications();
    }

    private void RegisterOnceLoggedIn()
    {
        // Before the startup is processed nothing is lost by skipping, because its signal makes
        // the same call later.
        if (startup.IsStartupProcessed)
            RegisterPushNotificationsInBackend();
    }

    private void RegisterPushNotificationsInBackend()
    {
        // A non-empty token enables push for this installation. The branch below disables push
        // after a failure or without a token, and while the initialisation is pending neither
        // branch runs.
        if (service is { IsInitialized: true, DeviceToken: { Length: > 0 } token })
        {
            MessageBus.SendBackendMessage(new RequestMobileServiceEnablePushDevice(InstallIdHelper.InstallId, token));
            ErrorTracking.Log("Push - Sending push notification registration request to backend");
        }
        else if (hasFailed || service.IsInitialized)
        {
            // A failure was already logged when it happened; only a successful initialisation
            // without a token is recorded as an exception.
            if (!hasFailed)
                ErrorTracking.RecordException("Push - InvalidPushToken", "DeviceToken is null or empty.");
            MessageBus.SendBackendMessage(new RequestMobileServiceDisablePushNotifications());
        }
    }
}
