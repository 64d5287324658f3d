using Tessary.World.Content;

namespace Tessary.World.Features;

internal sealed class QuestsFeature : Feature
{
    public override IEnumerable<StaticTables.Table> Tables => [StaticTables.Of("quests.QuestGivers", QuestGivers.Records())];

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
        [new ResponseQuestServiceGetUpdates { ResponseData = Quests.Of(turn.City) }];
}
