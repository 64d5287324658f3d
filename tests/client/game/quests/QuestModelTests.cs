/*
 * Feeds quest lists and related responses to the client's quest model and checks which signals
 * follow and which quests remain. The constructor subscribes to the quest signals and writes them
 * as short lines into one shared list, so a test can compare both content and order. Send delivers
 * a whole list, Intercept catches outgoing requests so that a test can refuse them, and further
 * tests cover the dialog data derived from a quest.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Content;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Tests.Game;

public sealed class QuestModelTests : CityTest
{
    /// <summary>
    /// Transcript of the signals in the order they fire, filled by the listeners of the
    /// constructor. Moving a step within a test changes the expected lines.
    /// </summary>
    private readonly List<string> heard = [];

    public QuestModelTests()
    {
        Play<IStartupModelDataProvider>().Answer("IsStartupProcessed", true);
        Client.Get<QuestsUpdatedSignal>().Listen(quests => Hear("updated", quests));
        Client.Get<QuestsAddedSignal>().Listen(quests => Hear("added", quests));
        Client.Get<QuestsRemovedSignal>().Listen(quests => Hear("removed", quests));
        Client.Get<QuestReplacedSignal>().Listen((old, successor) => heard.Add($"replaced {old.Id} by {successor?.Id}"));
        Client.Get<QuestModelNextRepeatableQuestRequestedSignal>().Listen(waits => heard.Add(waits ? "waits" : "has waited"));
    }

    private IQuestModelDataProvider Quests => Client.Get<IQuestModelDataProvider>();

    [Fact]
    public void Only_what_comes_after_the_first_list_is_new_and_what_is_closed_or_left_out_goes()
    {
        Send(Quest(1), Quest(2));
        Send(Quest(3), Quest(2), Quest(4, "closed"));

        // The first list counts as an update, not as news. In the second, quest 1 is left out and
        // quest 4 arrives closed, so 4 is reported as added and then as removed along with 1.
        Assert.Equal(["updated 1 2", "updated 2", "added 3 4", "removed 1 4"], heard);
        Assert.Equal([(3, true), (2, false)], Quests.GetQuests().Select(quest => (quest.Id, quest.IsNew)));
    }

    [Fact]
    public void Whoever_hears_of_an_update_knows_whose_window_was_opened()
    {
        Send(Quest(1), Quest(2));
        Client.Get<QuestShownSignal.Trigger>().Fire(Quests.GetQuest(1)!);
        // Listening starts after the first list, so just the second is recorded. Its records are
        // new objects, and the opened mark must already be carried over when the signal fires.
        List<bool> opened = [];
        Client.Get<QuestsUpdatedSignal>().Listen(quests => opened.AddRange(quests.Select(quest => quest.WasQuestPopupOpened)));

        Send(Quest(1), Quest(2));

        Assert.Equal([true, false], opened);
    }

    [Fact]
    public void The_quest_of_the_last_milestones_goes_with_its_event()
    {
        var last = Quest(FakeQuestIds.LAST_QUEST_MILESTONE_QUEST_ID, type: "fake_last_quest_milestone_quest");
        last.subType = "lanterns";
        Receive(new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData =
            [
                new SeasonalEventVO { eventId = 1, type = "theaterEvent", subType = "lanterns", state = "running",
                    remainingTime = 5000 },
            ],
        });
        Send(Quest(1), last);

        // No new quest list follows. The quest has to go because its subType is that of the
        // removed event, while quest 1 has none and stays.
        Inner<SeasonalEventsModel>().RemoveSeasonalEvent(Client.Get<ICurrencyEventDataProvider>().GetActiveEvent()!);

        Assert.Equal([1], Quests.GetQuests().Select(quest => quest.Id));
    }

    [Fact]
    public void Quests_of_the_next_adventure_that_came_before_the_last_ones_end_was_heard_of_are_not_lost()
    {
        Receive(new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData =
            [
                new SeasonalEventVO { eventId = 1, type = "multiplayerEvent", subType = "multiplayerEvent", state = "running",
                    remainingTime = 5000 },
            ],
        });
        var next = Quest(2, "accomplished", "repeating");
        next.subType = "multiplayerEvent";
        Send(Quest(1), next);
        // From here on requests are caught, so the one caused by the event's removal can be
        // inspected and answered by hand.
        var sent = Intercept();

        // Removing the event also drops quest 2, which shares its subType though it may already
        // belong to the next adventure. The model therefore asks for a fresh list, and the answer
        // brings the quest back.
        Inner<SeasonalEventsModel>().RemoveSeasonalEvent(Client.Get<ISeasonalEventsModelDataProvider>().GetSeasonalEvents()[0]);
        Assert.False(Quests.HasQuest(2));
        Assert.IsType<RequestQuestServiceGetUpdates>(Assert.Single(sent).Requests[0]);
        Send(Quest(1), next);

        Assert.True(Quests.HasQuest(2));
    }

    [Fact]
    public void A_finished_quest_is_not_announced_again_unless_the_server_refuses()
    {
        Send(Quest(1, "accomplished"), Quest(2));
        var sent = Intercept();
        Client.Get<CollectQuestCommand>().Execute(Quests.GetQuest(1)!);
        // The list still holds quest 1, as if it had been written before the server handled the
        // collection. It must not bring the quest back as a new one.
        Send(Quest(1, "accomplished"), Quest(2));
        Assert.DoesNotContain("added 1", heard);

        // The refusal lifts that block, so the same list now announces quest 1 again.
        sent[0].Report.OnError(new NoSessionError());
        Send(Quest(1, "accomplished"), Quest(2));

        Assert.Contains("added 1", heard);
    }

    [Fact]
    public void An_exchanged_quest_is_replaced_by_the_new_one_and_a_refusal_ends_the_wait()
    {
        Send(Quest(1, type: "repeating"));
        var sent = Intercept();
        Client.Get<RequestNextQuestCommand>().Execute(Quests.GetQuest(1)!);
        Send(Quest(2, type: "repeating"));
        Client.Get<RequestNextQuestCommand>().Execute(Quests.GetQuest(2)!);
        // Index 1 is the second exchange, the one for quest 2. No successor comes, so the wait
        // ends without a replacement line.
        sent[1].Report.OnError(new NoSessionError());

        Assert.Equal(
            ["updated 1", "waits", "added 2", "removed 1", "replaced 1 by 2", "has waited", "waits", "has waited"], heard);
    }

    [Fact]
    public void What_is_paid_into_its_chest_counts_for_the_quest()
    {
        var quest = Quest(1);
        // typeData names the chest, and the progress message below is matched to the condition by
        // that id.
        quest.successConditions = [new() { id = 1, type = "pay_in", typeData = "roof", maxProgress = 40 }];
        Send(quest);

        Receive(new ResponseChestsServiceUpdateChestPayInProgress
        {
            ResponseData = [new() { chestId = "roof", currentValue = 40, maxValue = 40, costs = new() { chestId = "roof" } }],
        });

        Assert.True(Quests.GetQuest(1)!.IsAccomplished);
        // The second update stems from the chest message alone, since no further quest list was
        // sent.
        Assert.Equal(["updated 1", "updated 1"], heard);
    }

    [Fact]
    public void Any_relation_but_none_makes_one_condition_enough()
    {
        var quest = Quest(1);
        quest.successConditions =
        [
            new() { id = 1, relation = "and", currentProgress = 1, maxProgress = 1 },
                new() { id = 2, relation = "and", maxProgress = 1 },
            new() { id = 3, relation = "NONE", currentProgress = 1, maxProgress = 1 },
            new() { id = 4, relation = "NONE", maxProgress = 1 },
        ];
        Send(quest);

        var rows = Client.Get<IQuestDialogDataProvider>().CreateQuestConditionViewInfosForQuestConditions(Quests.GetQuest(1)!);

        // Each row holds key, fading and or-connector. Conditions 1 and 2 are alternatives even
        // though their relation is "and": 1 is done, so the unfinished 2 fades and carries the
        // connector. Condition 4 is unfinished as well, but with NONE a finished neighbour does
        // not replace it.
        Assert.Equal(
            [(1, false, false), (2, true, true), (3, false, false), (4, false, false)],
            rows.Select(row => (row.Key, row.Value.ShouldFade, row.Value.ShouldShowOrConnector)));
    }

    /// <summary>
    /// The first two rows differ in subType alone: null gives the plain quest window, while an
    /// empty string already counts as a subType. An event quest gets its window even without one, a
    /// waiting time leads to the waiting window, and the milestone type has a window of its own.
    /// </summary>
    [Theory]
    [InlineData("story", null, 0, 0, "quest")]
    [InlineData("story", "", 0, 0, "KeyDialogQuestMainEvent")]
    [InlineData("event", null, 8, 0, "KeyDialogQuestMainEvent")]
    [InlineData("event", "lanterns", 8, 60, "KeyDialogQuestMainEventWaitingForQuest")]
    [InlineData("fake_last_quest_milestone_quest", "lanterns", 0, 0, "KeyDialogQuestMainEventLastQuest")]
    public void Each_kind_of_quest_has_its_window(string type, string? subType, int flags, int waitingTime, string window)
    {
        var record = Quest(1, type: type);
        (record.subType, record.flags, record.waitingTime) = (subType, flags, waitingTime);

        Assert.Equal(window, Client.Get<IQuestDialogDataProvider>().GetQuestDialog(new Quest(record, [])).Name);
    }

    /// <summary>
    /// The default condition stands at 0 of 5, so a quest counts as unfinished unless a test
    /// changes its state or conditions.
    /// </summary>
    private static QuestVO Quest(int id, string state = "accepted", string type = "normal") =>
        new() { id = id, state = state, type = type, successConditions = [new() { id = 1, maxProgress = 5 }] };

    /// <summary>
    /// Stands for the server's complete list: a quest known from before and missing here is removed
    /// from the model.
    /// </summary>
    private void Send(params QuestVO[] quests) => Receive(new ResponseQuestServiceGetUpdates { ResponseData = [.. quests] });

    private void Hear(string what, List<IQuest> quests) =>
        heard.Add($"{what} {string.Join(' ', quests.Select(quest => quest.Id))}");
}
