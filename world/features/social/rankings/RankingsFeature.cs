namespace Tessary.World.Features;

internal sealed class RankingsFeature : Feature
{
    public override void StartUp(Turn turn, StartupVO data) => turn.Responses.AddRange(Totals(turn));

    public override IEnumerable<ServerResponse> Totals(Turn turn) =>
    [
        new ResponseRankingServiceNewRank
        {
            ResponseData = new RankingVO { rank = turn.Players.RankOf(turn.Player), points = turn.Player.Score },
        },
    ];
}
