namespace Tessary.World.Features;

internal sealed class RankingsFeature : Feature
{
    public override void CatchUp(Turn turn) => turn.City.Rank = turn.Players.RankOf(turn.Player);

    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseRankingServiceNewRank
        {
            ResponseData = new RankingVO { rank = turn.City.Rank, points = turn.Player.Score },
        },
    ];
}
