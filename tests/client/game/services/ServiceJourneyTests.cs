using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.Tuning;
using Tessary.Client.Core.Phones.Notifications;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Settings;
using Tessary.Client.Game.Services.Privacy;
using Tessary.Client.Game.Services.Support;
using Tessary.Client.Tests.Core.Accounts;

namespace Tessary.Client.Tests.Game;

public sealed class ServiceJourneyTests
{
    [Fact]
    public void The_support_page_is_the_worlds_or_else_the_markets_own()
    {
        using var player = Player.Guest();

        player.Client.Get<SupportViewShowCommand>().Execute();

        player.Until(() => player.Client.Host.Desktop.OpenedAddresses.Count > 0);
        player.Client.Get<SupportUrlReceivedSignal.Trigger>().Fire("");
        Assert.Equal(
            ["https://support.tessary.example/", player.Markets.GetSelectedMarket().SupportUri],
            player.Client.Host.Desktop.OpenedAddresses);
        Assert.Equal(["UrlNullOrEmpty"], player.Client.Tracker.ErrorNames);
    }

    [Fact]
    public void In_the_city_the_world_has_heard_that_there_are_no_pushes_and_loading_is_no_longer_urgent()
    {
        using var player = Player.Guest();

        player.Until(() => player.Faults.Seen("MobileService.disablePushNotifications") == 1);

        Assert.Equal(LoadingPriority.Normal, Tessary.Client.Core.Frame.Tuning.ThreadPriority.Current);
        Assert.Empty(player.Client.Problems);
    }

    [Fact]
    public void A_device_with_a_push_token_registers_it_after_the_login()
    {
        using var player = Player.Guest(container => container.Bind<INotificationsService>()
            .ToInstance(new NotificationsService { NativeWrapper = new NativeWrapperMock() }));

        player.Until(() => player.Faults.Seen("MobileService.enablePushDevice") == 1);

        Assert.Equal(0, player.Faults.Seen("MobileService.disablePushNotifications"));
        Assert.DoesNotContain(player.Client.Tracker.Breadcrumbs, line => line.Contains("MockDeviceToken"));
    }

    [Fact]
    public void The_newsletters_answer_reaches_the_world_and_ends_the_offer()
    {
        using var player = Player.Registered();
        var privacy = player.Client.Get<IPrivacyDataProvider>();
        player.Client.Container.Create<PrivacyStartupParser>().Parse(new() { privacyVO = new() { newsletterWindow = true } });
        player.Client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.City);
        player.See(DialogConstants.SubscribeNewsletter);

        player.Click("ok");

        player.Until(() => !privacy.ShouldShowNewsletterSubscribeDialog);
        Assert.Empty(player.Client.Problems);
    }

    [Theory]
    [InlineData("http://127.0.0.1:9", ""), InlineData("https://far.example", "interrupted changed established changed")]
    public void A_lost_network_matters_only_for_a_world_elsewhere(string address, string expected)
    {
        using var client = TestClient.Idle();
        var heard = new List<string>();
        client.Host.RunFrames();
        client.Get<NetworkConnectionEstablishedSignal>().Listen(_ => heard.Add("established"));
        client.Get<NetworkConnectionInterruptedSignal>().Listen(_ => heard.Add("interrupted"));
        client.Get<NetworkReachabilityChangedSignal>().Listen(_ => heard.Add("changed"));
        ServerSettings.Current.Address = address;

        foreach (var isReachable in new[] { false, false, true })
        {
            client.Host.Desktop.IsNetworkReachable = isReachable;
            client.Host.RunFor(2.1);
        }

        Assert.Equal(expected, string.Join(' ', heard));
    }
}
