/*
 * Registers a device at a push gateway by an HTTP PUT of JSON. Register combines the token, the
 * device's data and an id from the player preferences, then hands both callbacks to the HTTP
 * client, through which the result arrives.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using Tessary.Client.Core.Libraries.Devices;

namespace Tessary.Client.Core.Phones.Notifications;

public interface INotificationsNetwork
{
    /// <summary>Sends the device's token to the push gateway.</summary>
    void Register(
        string? deviceToken,
        NotificationsEnvironment environment,
        Action<string, GatewayResponse?> onSuccess,
        Action<string, GatewayResponse?> onError);
}

public sealed class NotificationsNetwork(
    ICoreNetworkHttp http, IDeviceInfoService deviceInfoService, string url, Dictionary<string, List<string>>? headers = null)
    : INotificationsNetwork
{
    private const string RegistrationIdKey = "CoreNotificationsMyGUID";

    /// <summary>
    /// Leaves out null properties, so a null deviceToken gives a payload without a token field.
    /// </summary>
    private static readonly JsonSerializerOptions Json = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };

    public void Register(
        string? deviceToken,
        NotificationsEnvironment environment,
        Action<string, GatewayResponse?> onSuccess,
        Action<string, GatewayResponse?> onError)
    {
        // TryAdd keeps a header that the caller supplied, such as its own Accept. The defaults go
        // into the caller's dictionary itself, and later calls reuse it.
        headers ??= [];
        headers.TryAdd("Content-Type", ["application/json"]);
        headers.TryAdd("Accept", ["application/json"]);
        var device = deviceInfoService.ReadDeviceInfo();
        var payload = new
        {
            service = "fcm",
            id = LoadOrCreateUUID(),
            token = deviceToken,
            user_agent = device.UserAgent,
            device_model = device.DeviceModelIdentifier,
            device = device.MakeModel,
        };
        http.Put(JsonSerializer.Serialize(payload, Json), url, onSuccess, onError, headers);
    }

    /// <summary>
    /// Creates and stores the id on the first call, so later registrations send the same id as long
    /// as the preference survives.
    /// </summary>
    private static string LoadOrCreateUUID()
    {
        if (!PlayerPrefsHelper.HasKey(RegistrationIdKey))
            PlayerPrefsHelper.SetString(RegistrationIdKey, Guid.NewGuid().ToString());
        return PlayerPrefsHelper.GetString(RegistrationIdKey);
    }
}
