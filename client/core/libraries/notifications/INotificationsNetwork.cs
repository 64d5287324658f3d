namespace Tessary.Client.Core.Libraries.Notifications;

public interface INotificationsNetwork
{
    /// <summary>Tells the push gateway the device's token.</summary>
    void Register(
        string? deviceToken,
        NotificationsEnvironment environment,
        Action<string, GatewayResponse?> onSuccess,
        Action<string, GatewayResponse?> onError);
}
