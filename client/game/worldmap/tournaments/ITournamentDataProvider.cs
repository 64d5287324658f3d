using Tessary.Client.Game.Events;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>The tournament as the whole client may ask about it. All points are 0 for a player who came too late to take part.</summary>
public interface ITournamentDataProvider
{
    /// <summary>A tournament is running, and the player is in a fellowship.</summary>
    bool IsActive();

    bool IsRunning();

    ISeasonalEvent? GetCurrentTournamentEvent();

    /// <summary>Since the last chest.</summary>
    int GetCurrentPointsForCheckpoint();

    /// <summary>0 after the last chest.</summary>
    int GetNextCheckpointTotalPoints();

    /// <summary>From the last chest to the next. After the last, the same as the current points, so that a bar of the two is full.</summary>
    int GetNeededPointsToNextCheckpoint();

    ResourceType? GoodType();

    /// <summary>Not while no checkpoints are known.</summary>
    bool HasCompletedAllCheckpoints();

    /// <summary>The fellowship's.</summary>
    int GetTournamentPoints();

    /// <summary>None before the first overview.</summary>
    IReadOnlyList<IReward>? GetRewards();

    /// <summary>In seconds, with the player's bonuses.</summary>
    int GetTotalTournamentProvinceUpgradeTime();

    /// <summary>In seconds.</summary>
    int GetBaseTournamentProvinceUpgradeTime();

    /// <inheritdoc cref="HasCompletedAllCheckpoints"/>
    bool HasCompletedNormalCheckpoints();

    /// <summary>The same preference for each player and world apart.</summary>
    string GetBonusAnimationPlayerPrefKey(string baseKey);

    /// <summary>Once in each tournament, when all normal chests are won.</summary>
    bool ShouldOpenBonusReachedDialog();

    /// <inheritdoc cref="ShouldOpenBonusReachedDialog"/>
    bool ShouldPlayChestAnimation();

    ProvincesOverview? GetProvincesOverview();

    SeasonalEventPointsArchive? GetPointsArchive();
}
