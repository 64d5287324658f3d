using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class QuestsFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("quests.QuestGivers", QuestGivers.Records())];

    public override void Found(City city, StartingWorld start, Random chance)
    {
        city.Quests = [];
        city.StoryTold = [];
        city.QuestsFinished = 0;
        city.GreatGoalsReached = start == StartingWorld.Advanced ? GreatGoal.Count : 0;
        city.FirstChapter = start == StartingWorld.Advanced ? Research.ChapterOf(city) : 1;
    }

    public override void CatchUp(Turn turn)
    {
        Quests.Offer(turn);
        EventLine.Offer(turn);
    }

    public override void Hear(Turn turn, Deed deed) => Quests.Count(turn.City, deed);

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        // The chests are sent before the quests, because the client takes the progress of some quests from them.
        new ResponseChestsServiceUpdateChestPayInProgress { ResponseData = [
            .. QuestChests.Records(turn.City), .. AdventureRecords.Chests(turn)] },
        new ResponseQuestServiceGetUpdates { ResponseData = QuestRecords.Of(turn) },
        new ResponseQuestMilestoneServiceUpdateQuestMilestone { ResponseData = EventLine.DescribeMilestones(turn) },
    ];
}
