/*
 * Checks what the client reports about its player: log records, tutorial steps and attribution
 * events. The log test switches start-up and connection state through two fields and reads the
 * intercepted batches as short texts. The attribution tests swap in a recording service or call
 * the real one, then look at what was heard or stored. Bindings must be replaced before the object
 * that uses them is fetched.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content;
using Tessary.Client.Core.Frame.Network;
using Tessary.Client.Core.Frame.ServerLog;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Core.Phones.Attribution;
using Tessary.Client.Game.Quests;
using Tessary.Client.Tests.Game;

namespace Tessary.Client.Tests.Core.Frame;

public sealed class LogTests : CityTest
{
    /// <summary>
    /// The actors read these through lambdas at each question, so a test can change the answer
    /// after the client is built.
    /// </summary>
    private bool isStarted, isOnline;

    [Fact]
    public void Records_wait_for_the_start_up_data_and_tutorial_steps_for_a_connection_but_not_for_the_next_player()
    {
        Play<IStartupModelDataProvider>().Answer("IsStartupProcessed", _ => isStarted);
        Play<INetworkConnection>().Answer("HasNetworkConnection", _ => isOnline);
        var trackStep = Client.Get<TrackTutorialStepCommand>();
        // Both records are made before the start-up data is there. They outlive the logout below
        // and go out together in one batch once the signal fires.
        Client.Get<TrackDownloadStartCommand>().Execute(DownloadCategory.manifest);
        Client.Get<TrackWindowOpenCommand>().Execute("royal_pass");
        // One step waits for a connection and the other was sent while online. After the logout
        // neither may turn up under the next player.
        trackStep.Execute("of the last player");
        isOnline = true;
        trackStep.Execute("of the last player, on its way");
        LogOut();
        // Interception starts after the logout, so the list holds only what is sent from here on.
        var sent = Intercept();
        Client.Host.RunFrames(2);

        isStarted = true;
        Client.Get<CityStartupProcessedSignal.Trigger>().Fire();
        Assert.Equal(["trackDownloadStartSize manifest -1 + trackEventWindowOpen royal_pass"], Logged());

        isOnline = false;
        trackStep.Execute("one");
        trackStep.Execute("two");
        Assert.Single(Logged());
        isOnline = true;
        Client.Get<NetworkConnectionEstablishedSignal.Trigger>().Fire(default);
        // The second signal must find the queue empty; otherwise the steps would be sent twice.
        Client.Get<NetworkConnectionEstablishedSignal.Trigger>().Fire(default);
        Assert.Equal("Step one, two", Assert.Single(Logged().Skip(1)));

        List<string> Logged() =>
            [.. sent.Select(batch => string.Join(" + ", batch.Requests.Select(Describe))).Where(text => text != "")];
    }

    [Fact]
    public void A_configured_attribution_service_hears_of_each_milestone_once_and_a_desktop_says_nothing()
    {
        var service = new RecordingAttribution();
        Rebind(container => container.Bind<AttributionService>().ToInstance(service));
        Client.Content.With("settings/configurationobjects/AttributionTokens.xml", """
            <AttributionTokens app-token="a1">
              <AttributionTokens.eventTokens>
                <Item key="Purchase" value="p1" /><Item key="Retention10" value="r1" /><Item key="GuestSuccess" value="g1" />
              </AttributionTokens.eventTokens>
            </AttributionTokens>
            """);
        // Fetched only now, so that the helper finds the recording service and the token file in
        // place.
        var attribution = Client.Get<AttributionApiHelper>();

        attribution.Purchase(4.99, "EUR");
        attribution.SendAttributionEventWithUserParameter(
            AttributionEventType.GuestSuccess, Market.GetMarketOrFallback("en"), 12345);
        // Of the five quests in both signals just one yields a retention event. Quest 460 adds
        // nothing while it is not accomplished, and quest 7 adds nothing although it is.
        Client.Get<QuestsRemovedSignal.Trigger>().Fire([Quest(460, false), Quest(461, true), Quest(460, true)]);
        Client.Get<QuestsRemovedSignal.Trigger>().Fire([Quest(460, false), Quest(7, true)]);
        // The service hears names such as guest_success, not the tokens from the file. The user id
        // joins market and player number and is set before the event that carries it.
        Assert.Equal(
            ["4.99 EUR of purchase", "user brix_en_12345", "guest_success brix_en_12345", "retention_10 "], service.Heard);
        Assert.Empty(Client.Tracker.Errors);

        // The file has no token for this type, so it is reported as an error and not passed on.
        attribution.SendAttributionEvent(AttributionEventType.AppleLoginConfirm);
        Assert.Equal(["UnknownAdjustEvent"], Client.Tracker.ErrorNames);
    }

    [Fact]
    public void Only_a_registration_link_names_the_campaign()
    {
        var campaigns = Client.Get<IAttributionDataProvider>();
        Client.Get<AttributionService>().ResolveLink("tessary://deeplink.shop", "summer", true);
        Assert.Null(campaigns.GetCampaign());

        // Upper case shows that the link is compared without regard to case.
        Client.Get<AttributionService>().ResolveLink("TESSARY://DEEPLINK.REGISTRATION", "spring", true);
        Assert.Equal("spring", campaigns.GetCampaign());
    }

    private static IQuest Quest(int id, bool isAccomplished) =>
        Actor.Of<IQuest>().Answer("Id", id).Answer("IsAccomplished", isAccomplished).As<IQuest>();

    /// <summary>
    /// Turns a request into a short text. Requests to other services become empty, and Logged drops
    /// batches whose whole text is empty.
    /// </summary>
    private static string Describe(ServerRequest request) => request switch
    {
        _ when request.GetServiceName() == "TutorialService" =>
            "Step " + string.Join(", ", ((List<TutorialStepVO>)request.GetRequestData()[0]!).Select(step => step.step)),
        _ when request.GetServiceName() == "LogService" =>
            $"{request.GetServiceMethodName()} {string.Join(' ', request.GetRequestData())}",
        _ => "",
    };

    private sealed class RecordingAttribution : AttributionService
    {
        public List<string> Heard { get; } = [];

        public override void SetCustomUserId(string userId) => Heard.Add($"user {userId}");

        /// <summary>
        /// An event without attributes keeps the space after its name, which is why "retention_10 "
        /// is expected with one.
        /// </summary>
        public override void SendEvent(string name, IReadOnlyDictionary<string, string> attributes) =>
            Heard.Add($"{name} {string.Join(' ', attributes.Values)}");

        /// <summary>
        /// The invariant culture keeps the point in 4.99 whatever the language of the machine.
        /// </summary>
        public override void ReportRevenue(string eventName, string currency, double amount) =>
            Heard.Add(FormattableString.Invariant($"{amount} {currency} of {eventName}"));
    }
}
