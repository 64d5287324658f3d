/*
 * Turns notification events into calls on GameCallbacks. Managed wrappers such as the mock call
 * the methods directly, while the Native_ methods parse JSON first and then go through their
 * Engine_ counterparts, so both routes end alike. While GameCallbacks is null, the game hears
 * nothing.
 */
using Tessary.Client.Core.Phones.Bridges;

namespace Tessary.Client.Core.Phones.Notifications;

/// <summary>
/// Passes the system's messages to the game's callbacks. A native plug-in for push notifications calls the methods whose names
/// begin with <c>Native_</c>, and passes JSON.
/// </summary>
public sealed class NotificationsReceiver : Component
{
    /// <summary>Raised after a successful initialisation, just before the game's callback.</summary>
    public event Action? OnInternalInitSuccessful;

    public INotificationsServiceCallbacks? GameCallbacks { get; set; }

    public void OnInitializationSuccessful()
    {
        // The service sets IsInitialized in this event, so it must come first: the game's callback
        // may already query that property, as NotificationsController does.
        OnInternalInitSuccessful?.Invoke();
        GameCallbacks?.OnInitializationSuccessful();
    }

    public void Engine_OnInitializationFailed(NotificationsError error) => GameCallbacks?.OnInitializationFailed(error);

    /// <summary>
    /// A null notification, which Read may return, becomes a blank one, so the callback still runs
    /// and never gets null.
    /// </summary>
    public void Engine_OnNotificationReceived(ReceivedNotification? notification) =>
        GameCallbacks?.OnNotificationReceived(notification ?? new());

    public void Engine_OnOpenedFromNotification(ReceivedNotification? notification) =>
        GameCallbacks?.OnOpenedFromNotification(notification ?? new());

    /// <summary>
    /// If Read returns null, the game still learns of the failure, as an Unknown error.
    /// </summary>
    public void Native_OnInitializationFailed(string errorJson) => Engine_OnInitializationFailed(
        Read<NotificationsError>(errorJson, "Native_OnInitializationFailed could not parse errorJson")
        ?? new NotificationsError(NotificationsErrorCode.Unknown, "Could not parse native error"));

    public void Native_OnNotificationReceived(string json) => Engine_OnNotificationReceived(
        Read<ReceivedNotification>(json, "Native_OnNotificationReceived Cannot parse notificationDataJson"));

    public void Native_OnOpenedFromNotification(string json) => Engine_OnOpenedFromNotification(
        Read<ReceivedNotification>(json, "Native_OnOpenedFromNotification Cannot parse notificationDataJson"));

    private static T? Read<T>(string json, string complaint) where T : class =>
        NativeJson.Read<T>(json, NotificationsLogger.Notifications_Engine, $"NativeReceiver::{complaint}: ");
}
