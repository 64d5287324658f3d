/*
 * Follows the tracking permission prompt, and the ad attribution that depends on it, through a
 * headless client. Each test starts an idle client whose container is prepared by Listen or
 * OnAnIPhone, so signals, tracking commands and the native prompt write to one list in the order
 * they happen. The tests then play the system's part by changing the reported status, passing an
 * answer to the receiver or restarting the client.
 */
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Tracking.CrashReports;
using Tessary.Client.Core.Frame.Tracking.Funnel;
using Tessary.Client.Core.Phones.AdNetwork;
using Tessary.Client.Core.Phones.Attribution;
using Tessary.Client.Core.Phones.Transparency;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class TrackingPromptTests
{
    /// <summary>
    /// Lives as long as the test and not the client, so it also keeps what was heard across a
    /// restart.
    /// </summary>
    private readonly List<string> heard = [];
    /// <summary>
    /// Set only when the client hands its listener to the prompt through SetListener, so it can be
    /// used only after a client was started with OnAnIPhone.
    /// </summary>
    private NativeReceiver receiver = null!;
    /// <summary>
    /// Read anew at each GetTrackingAuthorizationStatus call, so a test can change the system's
    /// answer while the client runs.
    /// </summary>
    private AppTrackingTransparencyStatus status = AppTrackingTransparencyStatus.NotDetermined;

    [Fact]
    public void A_desktop_shows_nothing_stores_nothing_and_allows_analytics()
    {
        using var client = TestClient.Idle(Listen);
        var model = client.Get<IAppTrackingTransparencyDataProvider>();

        client.Get<RequestTrackingAuthorizationCommand>().Execute();
        client.Get<RegisterAppForAdNetworkAttributionCommand>().Execute();

        Assert.Equal(["not opened"], heard);
        Assert.Equal((false, null), (model.WasTrackingAuthorizationShown(), model.GetLastKnownAppTrackingStatus()));
        Assert.False(model.TryGetAdvertisingIdentifier(out _));
        Assert.True(client.Stage.Get<CrashReportFiles>().IsAnalyticsCollectionEnabled);
        Assert.Empty(client.Problems);
    }

    /// <summary>
    /// An answer that is neither 0 nor 1 still closes the prompt, but no accept or decline is
    /// tracked, one problem is reported and analytics stays allowed.
    /// </summary>
    [Theory]
    [InlineData("0", AppTrackingTransparencyStatus.Authorized, "shown prompt accept closed", true)]
    [InlineData("1", AppTrackingTransparencyStatus.Denied, "shown prompt decline closed", false)]
    [InlineData("what", AppTrackingTransparencyStatus.Unknown, "shown prompt closed", true)]
    public void A_new_player_is_asked_once_and_attribution_waits_for_the_answer(
        string answer, AppTrackingTransparencyStatus result, string expected, bool allowsAnalytics)
    {
        using var client = TestClient.Idle(OnAnIPhone);
        client.Get<GameStateChangedSignal.Trigger>().Fire(GameStateId.RaceSelection);
        client.Host.RunFor(1);
        Assert.False(client.Get<AttributionService>().IsInitialized);

        // The status has to change before the answer arrives, as a real system would already
        // report the new one by then.
        status = result;
        receiver.ATT_Engine_RequestTrackingAuthorization(answer);
        // A second request must not prompt again; it adds only "not opened" to the end of the
        // list.
        client.Get<RequestTrackingAuthorizationCommand>().Execute();

        Assert.Equal($"{expected} not opened", string.Join(' ', heard));
        Assert.True(client.Get<AttributionService>().IsInitialized);
        Assert.Equal(allowsAnalytics, client.Stage.Get<CrashReportFiles>().IsAnalyticsCollectionEnabled);
        Assert.Equal(result == AppTrackingTransparencyStatus.Unknown ? 1 : 0, client.Problems.Count);
    }

    [Fact]
    public void A_change_in_the_systems_settings_is_reported_at_the_next_start_only()
    {
        status = AppTrackingTransparencyStatus.Denied;
        using var client = TestClient.Idle(OnAnIPhone);
        client.Get<RequestTrackingAuthorizationCommand>().Execute();

        // The first restart sees Denied turn into Authorized and reports it. The second finds the
        // status it already knows and adds nothing.
        status = AppTrackingTransparencyStatus.Authorized;
        client.Restart();
        client.Restart();

        Assert.Equal(["suppressed", "not opened", "authorized"], heard);
    }

    [Fact]
    public void The_app_registers_for_ad_attribution_once_as_soon_as_the_system_can()
    {
        // Kept in a variable because the test raises the system version between two starts:
        // nothing is registered on 13.7, and on 14.0 two starts lead to one call.
        var phone = new PlayedPlatform(RuntimePlatform.IPhone, "13.7");
        using var client = TestClient.Idle(container =>
        {
            phone.Bind(container);
            Actor.Bind<IAdNetworkAttributionService>(container, heard);
        });
        Assert.Empty(heard);

        phone.Version = new Version(14, 0);
        client.Restart();
        client.Restart();

        Assert.Equal(["RegisterAppForAdNetworkAttribution()"], heard);
    }

    private void Listen(Container container)
    {
        container.Resolve<AppTrackingTransparencyClosedSignal>().Listen(() => heard.Add("closed"));
        container.Resolve<AppTrackingTransparencyOpeningFailedSignal>().Listen(() => heard.Add("not opened"));
        // Takes the place of the real command handlers, so what would be tracked ends up as text
        // in the list.
        container.BindCommand<TrackIdfaOsOptinCommand>().To((Container _) => (IdfaOSOptinAction it) => heard.Add($"{it}"));
        container.BindCommand<TrackIdfaPermissionChangeCommand>()
            .To((Container _) => (IdfaPermissionChange it) => heard.Add($"{it}"));
    }

    private void OnAnIPhone(Container container)
    {
        Listen(container);
        new PlayedPlatform(RuntimePlatform.IPhone).Bind(container);
        // Requesting authorization only notes the prompt and returns, which leaves the question
        // open until a test calls the receiver itself.
        Actor.Bind<ITrackingPrompt>(container)
            .Answer("SetListener", arguments => receiver = (NativeReceiver)arguments[0]!)
            .Answer("GetTrackingAuthorizationStatus", _ => status)
            .Answer("RequestTrackingAuthorization", _ =>
            {
                heard.Add("prompt");
                return null;
            });
    }
}
