using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>A chest that waits at a number of points.</summary>
public interface ITournamentCheckpoint
{
    /// <summary>The fellowship's total that unlocks it.</summary>
    int Points { get; }

    int GuildXp { get; }

    IReadOnlyList<IReward> Rewards { get; }
}
