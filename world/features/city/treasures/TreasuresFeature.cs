namespace Tessary.World.Features;

internal sealed class TreasuresFeature : Feature
{
    public override void CatchUp(Turn turn) => TreasureHunts.CatchUp(turn);

    /// <summary>
    /// Announces an incident near the city. Chests are left out: the client asks for them whenever it shows the city.
    /// </summary>
    public override void StartUp(Turn turn, StartupVO data) =>
        turn.Responses.AddRange(Announce([.. TreasureHunts.Incident(turn.City)]));

    /// <summary>
    /// Announces chests and incidents only when there are new ones. Otherwise the client would show a chest again that is just
    /// being opened. An incident is also announced after an event, because the client removes everything around the city then.
    /// </summary>
    public override IEnumerable<ServerResponse> Gains(Turn turn)
    {
        var before = turn.Before.City.TreasureHunt;
        var now = turn.City.TreasureHunt;
        var hasEventEnded = before.Occasion != 0 && now.Occasion == 0;
        return Announce(
        [
            .. now.Chests > before.Chests ? TreasureHunts.Chests(turn.City) : [],
            .. before.HasIncident && !hasEventEnded ? [] : TreasureHunts.Incident(turn.City),
        ]);
    }

    private static ServerResponse[] Announce(List<TreasureVO> treasures) =>
        treasures.Count == 0 ? [] : [new ResponseTreasureServiceSpawnTreasure { ResponseData = treasures }];
}
