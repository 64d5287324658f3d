using Tessary.Client.Game.Events;

namespace Tessary.Client.Game.SeasonPass;

[Unbuilt]
public interface ISeasonPassDataProvider
{
    bool IsSeasonActive();

    ISeasonalEvent? GetActiveSeason();

    /// <summary>The active season, or else the one that ended last.</summary>
    ISeasonalEvent? GetMostRecentSeason();

    /// <summary>Whether the player owns the active season's pass.</summary>
    bool HasSeasonPass();

    RewardClaimState GetRewardClaimState(int level, int rewardIndex);
}
