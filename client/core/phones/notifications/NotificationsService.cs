/*
 * Runs notifications through an INativeWrapper and reports to the game's callbacks. Initialize
 * creates a receiver, connects it and hands it to the wrapper. When success is reported, the
 * receiver first raises its internal event, which sets IsInitialized and may start a gateway
 * registration, and then calls the game. The other operations go straight to the wrapper without
 * checking IsInitialized.
 */
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>Local notifications, and the device's token for remote ones.</summary>
public interface INotificationsService
{
    bool IsInitialized { get; }

    /// <summary>Null or empty if the device cannot receive push notifications.</summary>
    string? DeviceToken { get; }

    /// <summary>
    /// The callbacks may be called before this method returns. After a successful initialisation, further calls change nothing
    /// and only report the success again.
    /// </summary>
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

public sealed class NotificationsService : INotificationsService
{
    private NotificationsReceiver? receiver;
    private INotificationsServiceCallbacks? callbacks;

    /// <summary>
    /// Another wrapper than the desktop one must be chosen in the object initialiser, because the
    /// property is init-only.
    /// </summary>
    public INativeWrapper NativeWrapper { private get; init; } = new NativeWrapperDesktop();

    public bool IsInitialized { get; private set; }

    public string? DeviceToken => NativeWrapper.GetDeviceToken();

    public void Initialize(
        NotificationsConfiguration configuration, INotificationsServiceCallbacks callbacks, INotificationsNetwork? network = null)
    {
        if (IsInitialized)
        {
            // This is the field, not the parameter: the callbacks stored earlier are told, and the
            // arguments of this call are ignored.
            this.callbacks?.OnInitializationSuccessful();
            return;
        }

        receiver = ListenerNode.Create(ListenerNode.CorePath, "Notifications").Add<NotificationsReceiver>();
        // The subscription and the callbacks must be in place before the wrapper starts, because a
        // wrapper such as the mock reports success inside its Initialize. A later subscription
        // would miss that, and IsInitialized would stay false.
        receiver.OnInternalInitSuccessful += () => OnInitialized(configuration, network);
        SetGamesCallbacks(callbacks);
        NativeWrapper.Initialize(configuration, receiver);
    }

    /// <summary>
    /// Keeps the service's callbacks and the receiver's the same. Before Initialize there is no
    /// receiver, so only the field is set, and Initialize then replaces it with its own argument.
    /// </summary>
    public void SetGamesCallbacks(INotificationsServiceCallbacks? gameCallbacks)
    {
        callbacks = gameCallbacks;
        receiver?.GameCallbacks = gameCallbacks;
    }

    public void ScheduleLocalNotification(NotificationDetails details) => NativeWrapper.ScheduleLocalNotification(details);

    public void CancelLocalNotification(int notificationId) => NativeWrapper.CancelScheduledLocalNotification(notificationId);

    public void CancelAllScheduledNotifications() => NativeWrapper.CancelAllScheduledLocalNotifications();

    public void ClearAllReceivedNotifications() => NativeWrapper.ClearAllReceivedNotifications();

    public void AddChannel(NotificationChannel channel) => NativeWrapper.AddChannel(channel);

    public void RemoveChannel(string channelId) => NativeWrapper.RemoveChannel(channelId);

    private void OnInitialized(NotificationsConfiguration configuration, INotificationsNetwork? network)
    {
        // Set before the gateway is considered, so the service counts as initialised even if no
        // registration follows or it is refused.
        IsInitialized = true;
        // NotificationsController, for example, passes false for the gateway, so its
        // initialisation ends here.
        if (configuration is not { ShouldRegisterPushGateway: true, Type: NotificationsType.LocalAndRemote })
            return;
        if (network is not null)
        {
            // The lambda reads the callbacks field only when the answer arrives, so callbacks
            // replaced in the meantime get the result.
            network.Register(
                DeviceToken, configuration.Environment, (_, _) => callbacks?.OnGatewayRegistrationSuccessful(), OnRefused);
            return;
        }

        callbacks?.OnGatewayRegistrationFailed(new NotificationsError(
            NotificationsErrorCode.GatewayRegistrationFailed,
            "INotificationsNetwork is null! Registration on the gateway will not happen! " +
            "Please call Initialize() with the right parameters if you want to register."));
    }

    /// <summary>
    /// Without a response, the status and body stay blank: the message "timeout" gives a text that
    /// begins "Gateway registration error: []timeout".
    /// </summary>
    private void OnRefused(string message, GatewayResponse? response)
    {
        var error = new NotificationsError(
            NotificationsErrorCode.GatewayRegistrationFailed,
            $"Gateway registration error: [{response?.Status}]{message}\n{response?.Body}]");
        CoreLogger.Error(NotificationsLogger.Notifications_Engine, $"NotificationsService::OnRegistrationFailed error: {error}");
        callbacks?.OnGatewayRegistrationFailed(error);
    }
}
