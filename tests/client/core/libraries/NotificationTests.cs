/*
 * Checks local notifications, registration at the gateway and the reading of native messages. The
 * test class is both the game's callback target and the HTTP layer, so requests and callbacks land
 * in one heard list and their order can be compared. The desktop test runs on the host's clock and
 * frames, while the others use mock wrappers or call the receiver directly.
 */
using Tessary.Client.Core.Libraries.Devices;
using Tessary.Client.Core.Phones.Notifications;

namespace Tessary.Client.Tests.Core.Libraries;

public sealed class NotificationTests : StageTest, INotificationsServiceCallbacks, ICoreNetworkHttp
{
    private static readonly NotificationsConfiguration Remote =
        new(NotificationsEnvironment.Production, NotificationsType.LocalAndRemote, true);

    private readonly List<string> heard = [];

    [Fact]
    public void A_desktop_has_no_pushes_but_shows_what_is_scheduled()
    {
        var service = new NotificationsService();
        service.Initialize(Remote, this);
        (int, string, int)[] plan = [(1, "replaced", 1), (2, "cancelled", 1), (1, "away", 3), (3, "here", 2)];
        foreach (var (id, title, minutes) in plan)
            service.ScheduleLocalNotification(
                new NotificationDetails(id, title, "Ready", GameClock.UtcNow.AddMinutes(minutes), "city"));
        service.CancelLocalNotification(2);

        // "here" falls due before the game is paused, so it goes to the game's callback and not to
        // the desktop.
        Host.Skip(TimeSpan.FromMinutes(2));
        Host.Stage.SetPaused(true);
        Host.RunFrames(3);
        Assert.Empty(Host.Desktop.Notifications);
        // "away" falls due while the game is paused, so it is shown on the desktop as well as
        // reported to the game.
        Host.Skip(TimeSpan.FromMinutes(1));

        // Initialization failed for want of a native side, yet scheduling worked. Local
        // notifications do not depend on it.
        Assert.False(service.IsInitialized);
        Assert.Equal(["failed FailedToCommunicateWithNative", "received here 0", "received away 0"], heard);
        Assert.Equal([("away", "Ready")], Host.Desktop.Notifications);
    }

    [Fact]
    public void The_token_goes_to_the_gateway_under_a_lasting_id()
    {
        var device = new DeviceInfoService { NativeWrapper = new DeviceInfoNativeWrapperMock() };
        var network = new NotificationsNetwork(this, device, "gateway", new() { ["Accept"] = ["*/*"] });

        // Two services in a row act like two starts of the game. Both must send the same id, which
        // is kept in the player preferences.
        new NotificationsService { NativeWrapper = new NativeWrapperMock() }.Initialize(Remote, this, network);
        new NotificationsService { NativeWrapper = new NativeWrapperMock() }.Initialize(Remote, this, network);

        var id = PlayerPrefsHelper.GetString("CoreNotificationsMyGUID");
        var put = $$"""*/* application/json {"service":"fcm","id":"{{id}}","token":"MockDeviceToken",""" +
            "\"user_agent\":\"mock-user-agent\"," +
            "\"device_model\":\"mock-model\",\"device\":\"mock-device-manufacturer mock-model\"}";
        // The gateway refuses the token, yet "ready" still follows, so a failed registration does
        // not stop initialization. The error text joins the status, the reply's error and its
        // body.
        string[] once = [put, "Gateway registration error: [BadGateway]down\nbody]", "ready"];
        Assert.Equal([.. once, .. once], heard);
        // Both services share one receiver on the stage instead of adding one each.
        Assert.Single(Host.Stage.Scenes.FindAll<NotificationsReceiver>());
    }

    [Fact]
    public void Messages_that_cannot_be_read_still_reach_the_game()
    {
        var receiver = new Node().Add(new NotificationsReceiver { GameCallbacks = this });

        receiver.Native_OnOpenedFromNotification("""{"Title":"Raid","Data":{"a":"b"}}""");
        // Broken JSON still gives a notification, with an empty title and no data. An error that
        // reads as null is reported as Unknown, while code 102 becomes
        // CouldNotRetrieveDeviceToken.
        receiver.Native_OnNotificationReceived("{");
        receiver.Native_OnInitializationFailed("""{"ErrorCode":102,"Message":"m"}""");
        receiver.Native_OnInitializationFailed("null");

        Assert.Equal(["opened Raid 1", "received  0", "failed CouldNotRetrieveDeviceToken", "failed Unknown"], heard);
    }

    void ICoreNetworkHttp.Put(
        string body,
        string url,
        Action<string, GatewayResponse?> onSuccess,
        Action<string, GatewayResponse?> onError,
        Dictionary<string, List<string>> headers)
    {
        // Single also checks that each header has exactly one value: Accept comes from the given
        // headers, and Content-Type is added by the network class.
        heard.Add($"{headers["Accept"].Single()} {headers["Content-Type"].Single()} {body}");
        // Fails each request at once, so the registration error is heard before Initialize
        // returns.
        onError("down", new GatewayResponse(System.Net.HttpStatusCode.BadGateway, "body"));
    }

    void INotificationsServiceCallbacks.OnInitializationSuccessful() => heard.Add("ready");

    void INotificationsServiceCallbacks.OnInitializationFailed(NotificationsError error) =>
        heard.Add($"failed {error.ErrorCode}");

    void INotificationsServiceCallbacks.OnGatewayRegistrationSuccessful() => heard.Add("registered");

    void INotificationsServiceCallbacks.OnGatewayRegistrationFailed(NotificationsError error) => heard.Add(error.Message);

    void INotificationsServiceCallbacks.OnOpenedFromNotification(ReceivedNotification notification) =>
        heard.Add($"opened {notification.Title} {notification.Data.Count}");

    void INotificationsServiceCallbacks.OnNotificationReceived(ReceivedNotification notification) =>
        heard.Add($"received {notification.Title} {notification.Data.Count}");
}
