using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Quests;
using Tessary.Client.Tests.Content;
using Tessary.Client.Tests.Game.Rewards;

namespace Tessary.Client.Tests.Game.Quests;

internal static class QuestSamples
{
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
}
