using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

public sealed class SpireRankingModel(SpireRankingUpdatedSignal.Trigger updated)
    : RankingModel<ISpireRanking>(updated.Fire), ISpireRankingDataProvider, ISpireRankingManipulator
{
    public int GuildId { get; private set; }

    public int TotalOrbs { get; private set; }

    public SortedList<int, List<ISpireRanking>> GroupedRanking { get; } = [];

    public void SetRanking(SpireRankingVO vo)
    {
        Invalidate();
        (GuildId, TotalOrbs) = (vo.guildId, vo.orbs);
        List<ISpireRanking> members = [.. (vo.players ?? []).Select((player, index) => new SpireRanking(index + 1, player))];
        foreach (var equals in members.GroupBy(member => member.Points))
            GroupedRanking.Add(equals.Key, [.. equals]);
        SetRanking(members);
    }

    public override void Invalidate()
    {
        base.Invalidate();
        GroupedRanking.Clear();
        (GuildId, TotalOrbs) = (0, 0);
    }
}
