using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Rankings;

/// <summary>A fellowship member's progress in the spire. The points are the number of encounters won.</summary>
public interface ISpireRanking : IRanking
{
    int PlayerId { get; }

    /// <summary>The orbs that this member has collected for the fellowship.</summary>
    int GuildContribution { get; }
}

public sealed record SpireRanking(int Rank, int PlayerId, int GuildContribution, int Points) : ISpireRanking
{
    public SpireRanking(int rank, SpirePlayerRankingVO vo)
        : this(rank, vo.playerId, vo.guildContribution, vo.progress?.Sum(level => level.numCompletedEncounters) ?? 0)
    {
    }
}

/// <summary>Ranks the members of the player's fellowship by their progress in the current spire.</summary>
public interface ISpireRankingDataProvider : IRankingDataProvider<ISpireRanking>
{
    int GuildId { get; }

    /// <summary>The number of orbs that count for the fellowship in the current spire.</summary>
    int TotalOrbs { get; }

    /// <summary>The members grouped by their points, the fewest points first.</summary>
    SortedList<int, List<ISpireRanking>> GroupedRanking { get; }
}

public interface ISpireRankingManipulator
{
    /// <summary>Replaces the whole ranking.</summary>
    void SetRanking(SpireRankingVO vo);
}

public sealed class SpireRankingModel(SpireRankingUpdatedSignal.Trigger updated)
    : RankingModel<ISpireRanking>(updated.Fire), ISpireRankingDataProvider, ISpireRankingManipulator
{
    public int GuildId { get; private set; }

    public int TotalOrbs { get; private set; }

    public SortedList<int, List<ISpireRanking>> GroupedRanking { get; } = [];

    public void SetRanking(SpireRankingVO vo)
    {
        Invalidate();
        GuildId = vo.guildId;
        TotalOrbs = vo.orbs;
        List<ISpireRanking> members = [.. (vo.players ?? []).Select((player, index) => new SpireRanking(index + 1, player))];
        foreach (var equals in members.GroupBy(member => member.Points))
            GroupedRanking.Add(equals.Key, [.. equals]);
        SetRanking(members);
    }

    public override void Invalidate()
    {
        base.Invalidate();
        GroupedRanking.Clear();
        GuildId = 0;
        TotalOrbs = 0;
    }
}
