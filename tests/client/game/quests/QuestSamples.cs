/*
 * Builds the content that quest windows are shown with as samples. Some methods return a finished
 * parameter, while Chest and Festival first fill the client's models, because their windows also
 * read data that the returned value does not hold. Festival is used by the event window tests as
 * well, so changes to its theme or quest reach beyond the samples.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Quests.Milestones;
using Tessary.Client.Game.Resources;
using Tessary.Client.Tests.Content;

namespace Tessary.Client.Tests.Game;

internal static class QuestSamples
{
    [Sample("Help_generic")]
    public static string Help() => "quests";

    [Sample("PayinPopup")]
    public static string Chest(TestClient client)
    {
        // The popup is handed just the chest id, so the progress has to be in the model under the
        // same id. 150 of 400 planks are paid, which leaves 250 to pay in.
        client.Get<IChestsPayInModelSetter>().SetPayInProgresses(
            [new ChestPayInProgress(
                "roof", 150, 400, [], new ChestCostConfig("roof", new(new Resource(ResourceType.PLANKS, 400)), 5))]);
        return "roof";
    }

    [Sample]
    public static IQuest Harvest(TestClient client) => new Quest(
        new QuestVO
        {
            id = -7,
            type = "story",
            state = "accepted",
            title = "Bread and Circuses",
            headline = "They are hungry",
            description = "The circus can wait until tomorrow. The bread cannot, and neither can the people who want it.",
            questGiverId = "humans_worker",
            flags = 4,
            successConditions =
            [
                new()
                {
                    // The three conditions cover three states: begun with 140 of 200, untouched,
                    // and done. The last two are joined by "or", so the finished trade makes the
                    // purchase needless and its row fades.
                    id = 1, iconType = "supplies", description = "Gather supplies", currentProgress = 140, maxProgress = 200,
                    hint = "Workshops make them.",
                },
                new() { id = 2, iconType = "money", description = "Buy them", maxProgress = 1, relation = "or" },
                new()
                {
                    id = 3, iconType = "marble", description = "Trade for them", currentProgress = 1, maxProgress = 1,
                    relation = "or",
                },
            ],
        },
        RewardSamples.Rewards(client));

    /// <summary>
    /// One quest serves three windows, so it must carry what any of them shows, including the
    /// waiting time.
    /// </summary>
    [Sample("KeyDialogQuestMainEvent", "KeyDialogQuestMainEventLastQuest", "KeyDialogQuestMainEventWaitingForQuest")]
    public static IQuest Festival(TestClient client)
    {
        // Ties together the event, the milestone group, the story dialogs and the quest. Changing
        // it in one of these places would separate that part from the rest, and
        // EventQuestWindowTests expects this very value as the displayed subType.
        const string Theme = "theater_zodiac";
        ((BackendMessageReceiver)client.Get<IQuorMessenger>()).ReceiveBackendMessage(new ResponseSeasonalEventsServiceGetEvents
        {
            ResponseData = [new SeasonalEventVO
            {
                eventId = 1, type = "theaterEvent", subType = Theme, state = "running", remainingTime = 5000,
                properties = [new RoyalPassProgressVO { nextReachableRewardIndex = 1 },
                    new EpisodeBasedEventPropertyVO { episodeNumber = 1, nextIn = 5000 }],
            }],
        });
        var milestones = client.Get<IQuestMilestoneSetter>();
        // The counters 2, 5, 8 and 11 give premium rewards of 20, 50, 80 and 110. The group must
        // exist before progress is set on it below.
        milestones.AddQuestMilestoneGroup(client.Get<IQuestMilestoneGroupFactory>().CreateFromVo(new QuestMilestoneComponentVO
        {
            id = Theme,
            types = ["event"],
            milestones =
            [
                .. new[] { 2, 5, 8, 11 }.Select(counter => new QuestMilestoneVO
                {
                    counter = counter, reward = new RewardVO { type = "resource", subType = "premium", amount = 10 * counter },
                }),
            ],
        })!);
        // The three keys share one entry, so the same story appears whichever of them is chosen.
        client.Get<IKeyDialogModelManipulator>().AddKeyDialog(new KeyDialogComponentVO
        {
            type = "theaterEvent",
            subtype = Theme,
            data =
            [
                .. new[] { "0", "3", "7" }.Select(key => new KeyDialogDataVO
                {
                    key = key,
                    entries =
                    [
                        new KeyDialogEntryVO
                        {
                            questGiverId = "wonkywalter", headline = "The Crate",
                            description = "They say you should never open a crate that ticks. They never say what to do when it knocks.",
                        },
                    ],
                }),
            ],
        });
        // Must agree with the states below, which follow the milestones by position. At 5 the
        // counters 2 and 5 are reached, one collected and one collectable; 8 is in progress and 11
        // is locked. A changed counter or number of milestones needs a matching change here.
        milestones.RawProgress = 5;
        milestones.SetQuestMilestoneProgress(
        [
            QuestMilestoneProgress.Collected, QuestMilestoneProgress.Collectable, QuestMilestoneProgress.Progress,
            QuestMilestoneProgress.Locked,
        ]);
        // Created last, when the models its windows draw on have been filled. The quest itself is
        // returned and not added to the quest model.
        return new Quest(
            new QuestVO
            {
                id = -8,
                type = "event",
                subType = Theme,
                state = "accepted",
                title = "The Great Machine",
                headline = "The festival",
                description = "For the finale I have built something. It hums! It may need a few more parts, and so may the roof.",
                questGiverId = "wonkywalter",
                waitingTime = 3000,
                successConditions =
                [
                    new() { id = 1, iconType = "supplies", description = "Gather supplies", currentProgress = 140,
                        maxProgress = 200 },
                ],
            },
            RewardSamples.Rewards(client));
    }
}
