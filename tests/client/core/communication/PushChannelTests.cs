/*
 * Tests the push channel from login to delivery, over a socket to a local test world. The
 * constructor's listeners write connections, disconnections and premium amounts into one list,
 * heard, so that a test can check their order across kinds. A connection needs a login, a
 * processed start-up and a requested socket address; Connect goes through these steps and waits
 * for the first "connected". Tests then disturb the link and compare what was heard.
 */
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Socket;
using Tessary.Client.Core.Communication.Socket.Stomp;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Frame.Startup;

namespace Tessary.Client.Tests.Core.Communication;

public sealed class PushChannelTests : LocalWorldFixture
{
    private readonly List<string> heard = [];

    public PushChannelTests()
    {
        Container.Resolve<StompClientConnectedSignal>().Listen(_ => heard.Add("connected"));
        Container.Resolve<StompClientDisconnectedSignal>().Listen((_, wasClean) => heard.Add(wasClean ? "clean" : "unclean"));
        Bus.Subscribe<ResponseCityResourcesServiceGetPremium>(response => heard.Add($"{response.ResponseData}"));
    }

    private StompBackendConnection Channel => Container.Resolve<StompBackendConnection>();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void It_connects_once_both_start_up_and_address_are_there_and_publishes_in_order(bool startsUpFirst)
    {
        LogInAsNewGuest();
        if (startsUpFirst)
            StartUp();
        Ask(new RequestMobileServiceGetSocketInfo());
        // With the start-up done, the address is the last thing missing and the channel leaves
        // None at once. Without it, the address alone must not start anything.
        Assert.Equal(startsUpFirst, Channel.State != StompSocketServiceState.None);
        if (!startsUpFirst)
            StartUp();
        Await("connected");

        // This subscriber throws on each amount. Both 1 and 2 must still be heard, so one failing
        // listener may not stop the rest of the batch.
        Bus.Subscribe<ResponseCityResourcesServiceGetPremium>(_ => throw new InvalidOperationException());
        Push(1, 2);
        Await("connected 1 2");
    }

    [Fact]
    public void A_long_batch_arrives_whole_and_chat_frames_are_left_alone()
    {
        Connect();
        var avatars = Collect<ResponsePlayerProfileServiceGetUnlockedAvatars>();
        // The sign in front takes three bytes in UTF-8, so a cut between two pieces of the message
        // can fall inside a character. The names alone come to about 149,000 bytes in that
        // encoding.
        List<string> names = [.. Enumerable.Range(0, 20_000).Select(number => $"森{number}")];
        // Were it handled, this batch would add "7" to heard. It is delivered once for each of two
        // plugins, and the single "7" expected below shows that only the frame outside the chat
        // was read.
        const string Batch = """[{"requestClass":"CityResourcesService","requestMethod":"getPremium","responseData":7}]""";

        foreach (var plugin in new[] { "chat/rpc", "other" })
        {
            ((IStompSocketServiceMessageCallback)Channel).OnStompFrameReceived(
                new StompMessage("MESSAGE", Batch, null) { [CoreStompSocketService.PluginHeader] = plugin });
        }

        World.Push(Guest.playerId, new ResponsePlayerProfileServiceGetUnlockedAvatars { ResponseData = names });
        Host.RunUntil(() => avatars.Count > 0);

        Assert.Equal(names, avatars[0].ResponseData);
        Assert.Equal(["connected", "7"], heard);
    }

    [Theory]
    [InlineData("dropped")]
    [InlineData("silent")]
    [InlineData("restarted")]
    public void A_dead_socket_comes_back(string death)
    {
        Connect();

        World.Faults.SilentSockets = death == "silent";
        if (death == "dropped")
            World.DropSockets();
        // The first "connected" is already in the list, so more than two entries mean that at
        // least two further signals came while the world was away.
        if (death == "restarted")
            ReplaceWorld(meanwhile: () => Host.RunUntil(() => heard.Count > 2));
        // The silence may end only after the client has noticed it; if it ended sooner, the old
        // socket could simply live on.
        Host.RunUntil(() => heard.Contains("unclean"));
        World.Faults.SilentSockets = false;

        // As "unclean" came after the first "connected", a "connected" in last place belongs to a
        // new connection.
        Host.RunUntil(() => heard[^1] == "connected");
        Push(5);
        Host.RunUntil(() => heard[^1] == "5");
    }

    [Fact]
    public void It_rests_in_the_background_and_returns_with_the_program()
    {
        Connect();
        Container.Resolve<AppEnteredBackgroundSignal.Trigger>().Fire();
        Await("connected clean");
        // Five seconds pass to show that the channel does not reconnect by itself while in the
        // background.
        Host.RunFor(5);
        Assert.Equal(StompSocketServiceState.Closed, Channel.State);

        Container.Resolve<AppEnteredForegroundSignal.Trigger>().Fire();
        Await("connected clean connected");
    }

    [Fact]
    public void It_returns_even_if_the_server_is_slow_to_let_go()
    {
        Connect();
        Container.Resolve<AppEnteredBackgroundSignal.Trigger>().Fire();
        Container.Resolve<AppEnteredForegroundSignal.Trigger>().Fire();

        // Without the main-thread queue the server's goodbye stays unheard past the first attempt to reconnect.
        MainThreadQueueService.Instance!.Enabled = false;
        Host.RunFor(5);
        MainThreadQueueService.Instance.Enabled = true;

        Await("connected clean connected");
    }

    [Fact]
    public void A_logout_while_opening_leaves_no_socket_of_the_old_account()
    {
        LogInAsNewGuest();
        // Kept here because Connect logs in another guest, after which Guest no longer names this
        // player.
        var first = Guest.playerId;
        Ask(new RequestMobileServiceGetSocketInfo());
        StartUp();

        LogOut();
        // Await compares the whole list, so whatever the broken-off opening left there has to go
        // first.
        heard.Clear();
        Connect();

        Assert.Equal(0, World.Push(first, new ResponseCityResourcesServiceGetPremium()));
    }

    private void StartUp()
    {
        // The flag comes before the signal, so that a listener that asks for it during the signal
        // already finds it set.
        Around.IsStartupProcessed = true;
        Container.Resolve<CityStartupProcessedSignal.Trigger>().Fire();
    }

    private void Connect()
    {
        LogInAsNewGuest();
        StartUp();
        Ask(new RequestMobileServiceGetSocketInfo());
        Await("connected");
    }

    /// <summary>
    /// Hands all amounts to a single World.Push and demands a result other than zero, so a push to
    /// a player without a socket fails here and not in a later wait.
    /// </summary>
    private void Push(params int[] amounts) => Assert.NotEqual(0, World.Push(
        Guest.playerId, [.. amounts.Select(amount => new ResponseCityResourcesServiceGetPremium { ResponseData = amount })]));

    /// <summary>
    /// Waits for as many entries as there are words, then compares all of them: "connected 1 2"
    /// waits for three. Entries must not contain spaces. An entry that is wrong, out of order or
    /// left over from before makes the comparison fail.
    /// </summary>
    private void Await(string everything)
    {
        Host.RunUntil(() => heard.Count >= everything.Split(' ').Length);
        Assert.Equal(everything, string.Join(' ', heard));
    }
}
