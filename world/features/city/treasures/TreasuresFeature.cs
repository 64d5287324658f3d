namespace Tessary.World.Features;

internal sealed class TreasuresFeature : Feature
{
    public override void CatchUp(Turn turn) => TreasureHunts.CatchUp(turn);

    /// <summary>The client asks for an event's chests itself, whenever it shows the city.</summary>
    public override void StartUp(Turn turn, StartupVO data) =>
        turn.Responses.AddRange(Announce([.. TreasureHunts.Incident(turn.City)]));

    /// <summary>
    /// Only what is new: an announcement lays out all of a kind again, even the chest that is just being opened.
    /// </summary>
    public override IEnumerable<ServerResponse> Gains(Turn turn)
    {
        var (before, now) = (turn.Before.City.TreasureHunt, turn.City.TreasureHunt);
        return Announce(
        [
            .. now.Chests > before.Chests ? TreasureHunts.Chests(turn.City) : [],
            .. before.HasIncident ? [] : TreasureHunts.Incident(turn.City),
        ]);
    }

    private static ServerResponse[] Announce(List<TreasureVO> treasures) =>
        treasures.Count == 0 ? [] : [new ResponseTreasureServiceSpawnTreasure { ResponseData = treasures }];
}
