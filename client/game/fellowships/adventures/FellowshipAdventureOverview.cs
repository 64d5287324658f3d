using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Fellowships.Adventures;

public enum FellowshipAdventureState
{
    RUNNING,

    /// <summary>The stage is complete. A member with the necessary permission can collect its rewards.</summary>
    REWARD_COLLECTABLE,
}

/// <param name="Difficulty">The stage, counted from 1.</param>
/// <param name="StageRewards">One list of rewards for each stage that has rewards.</param>
/// <param name="GuildEventRank">The fellowship's place in the ranking of all fellowships.</param>
public sealed record FellowshipAdventureOverview(
    int Difficulty, IReadOnlyList<IReadOnlyList<IReward>> StageRewards, FellowshipAdventureState State, int GuildEventRank);
