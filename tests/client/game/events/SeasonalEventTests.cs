using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Tests.Game;

public sealed class SeasonalEventTests : CityTest
{
    private readonly Actor tutorial;
    private int lastId;

    public SeasonalEventTests()
    {
        tutorial = Play<ITutorialModelDataProvider>();
        Play<IMilestoneDataProvider>();
        Play<IAllAssetsProvider>().Answer("AreAllRequiredAssetsAvailable", true);
        Play<IGameStateModelDataProvider>().Answer("CurrentGameStateId", GameStateId.City);
    }

    private ISeasonalEventsModelDataProvider Events => Client.Get<ISeasonalEventsModelDataProvider>();

    [Fact]
    public void A_board_is_a_kind_of_currency_event()
    {
        Send(Event("tileEvent", "running"), Event("tournament", "coming", 3601), Event("tournament", "coming", 3600));

        Assert.Empty(Events.GetSeasonalEventsByType("tileEvent"));
        Assert.Equal(CurrencyEventType.TILE, Events.GetActiveSeasonalEventByType("currencyEvent")!.CurrencyEventType);
        Assert.Equal(3600, Events.GetEventInPreviewState("tournament", 3600)!.RemainingTime);
        Assert.Null(Events.GetEventInPreviewState("tournament", 3599));
    }

    [Fact]
    public void An_event_counts_down_and_keeps_what_only_its_kind_has()
    {
        var record = Event("currencyEvent", "running", 100);
        record.properties =
            [new EpisodeBasedEventPropertyVO { episodeNumber = 3, nextIn = 50 },
                new TotalPaybackEventPropertyVO { totalPayback = 9 }];
        Send(record);
        var current = Events.GetSeasonalEvents()[0];

        Wait(60);

        Assert.Equal((40, -10), (current.RemainingTime, current.GetProperty<EpisodeBasedProperty>()!.RemainingTime));
        Assert.Equal(9, current.GetProperty<TotalPaybackEventProperty>()!.TotalPayback);
        Assert.Null(current.GetProperty<RoyalPassProgressEventProperty>());
    }

    [Fact]
    public void Intros_wait_for_the_end_of_the_tutorial()
    {
        foreach (var type in (string[])["tournament", "spireEvent"])
            Client.Get<IEventIntroModelSetter>().AddIntroData(new EventIntroData(new() { type = type, subtype = type }));
        tutorial.Answer("ShouldStartTutorial", true);
        Send(Event("tournament", "new", subType: "tournament"), Event("spireEvent", "new"));
        Assert.All(Events.GetSeasonalEvents(), each => Assert.False(Events.IsAnnounced(each)));

        tutorial.Answer("ShouldStartTutorial", false);
        var queue = Inner<DialogQueueModel>();
        Send(Event("cauldron", "new"));

        Assert.All(Events.GetSeasonalEvents(), each => Assert.True(Events.IsAnnounced(each)));
        queue.Initialize();
        Assert.Equal(["TournamentStart", "SpireStart"], [queue.Dequeue()?.Dialog?.Name, queue.Dequeue()?.Dialog?.Name]);
    }

    [Fact]
    public void An_event_that_ends_while_its_intro_waits_is_not_announced_any_more()
    {
        Client.Get<IEventIntroModelSetter>()
            .AddIntroData(new EventIntroData(new() { type = "spireEvent", subtype = "spireEvent" }));
        var queue = Inner<DialogQueueModel>();
        var spire = Event("spireEvent", "new");
        Send(spire);
        spire.state = "end";
        Send(spire);

        queue.Initialize();

        Assert.True(queue.HasDialogsInQueue);
        Assert.Null(queue.Dequeue());
    }

    [Fact]
    public void When_its_time_has_passed_an_event_goes_and_the_server_is_asked_until_it_answers()
    {
        List<string> finished = [];
        Client.Get<SeasonalEventFinishedSignal>().Listen(each => finished.Add(each.Type));
        Send(Event("spireEvent", "running", 30), Event("challengeEvent", "coming", 60));
        var sent = Intercept();

        Wait(31);
        Client.Host.RunFrames(3);
        Assert.Equal(["spireEvent"], finished);
        Wait(31);
        Client.Host.RunFrames(3);
        Assert.IsType<RequestSeasonalEventsServiceRequestEventsUpdate>(Assert.Single(sent).Requests[0]);

        // A lost answer does not silence all later questions.
        sent[0].Report.OnError(new NoSessionError());
        Client.Get<UpdateAllSeasonalEventsCommand>().Execute();
        Assert.Equal(2, sent.Count);
    }

    [Fact]
    public void An_answer_that_was_overtaken_does_not_put_off_what_has_begun()
    {
        var (earlier, later) = (Event("spireEvent", "coming"), Event("spireEvent", "running"));
        later.eventId = earlier.eventId;

        Send(earlier);
        Assert.Null(Events.GetActiveSeasonalEventByType("spireEvent"));
        Send(later);
        Send(earlier);

        Assert.NotNull(Events.GetActiveSeasonalEventByType("spireEvent"));
    }

    private SeasonalEventVO Event(string type, string state, int remainingTime = 100, string subType = "any") => new()
    {
        eventId = ++lastId,
        type = type,
        subType = subType,
        name = type,
        state = state,
        remainingTime = remainingTime,
    };

    private void Send(params SeasonalEventVO[] events) =>
        Receive(new ResponseSeasonalEventsServiceGetEvents { ResponseData = [.. events] });
}
