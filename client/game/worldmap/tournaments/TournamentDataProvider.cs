using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentDataProvider
{
    /// <summary>Whether a tournament is running and the player is in a fellowship.</summary>
    bool IsActive();

    bool IsRunning();

    ISeasonalEvent? GetCurrentTournamentEvent();

    /// <summary>The points that the fellowship has won since it reached its latest chest.</summary>
    int GetCurrentPointsForCheckpoint();

    /// <summary>The total points at which the fellowship reaches its next chest. 0 if there is no next chest.</summary>
    int GetNextCheckpointTotalPoints();

    /// <summary>The number of points between the fellowship's latest chest and its next one.</summary>
    int GetNeededPointsToNextCheckpoint();

    ResourceType? GoodType();

    /// <summary>False as long as no checkpoints are loaded.</summary>
    bool HasCompletedAllCheckpoints();

    /// <summary>The fellowship's total points. They are 0 for a player who joined the fellowship too late.</summary>
    int GetTournamentPoints();

    /// <summary>Null until the server has sent the tournament's overview.</summary>
    IReadOnlyList<IReward>? GetRewards();

    /// <summary>How many seconds a completed province stays closed, including the player's bonuses.</summary>
    int GetTotalTournamentProvinceUpgradeTime();

    /// <summary>How many seconds a completed province stays closed, without the player's bonuses.</summary>
    int GetBaseTournamentProvinceUpgradeTime();

    /// <inheritdoc cref="HasCompletedAllCheckpoints"/>
    bool HasCompletedNormalCheckpoints();

    /// <summary>The key of a preference that is separate for each player and world.</summary>
    string GetBonusAnimationPlayerPrefKey(string baseKey);

    /// <summary>True after the fellowship has won all normal chests, until the popup about bonus chests has opened.</summary>
    bool ShouldOpenBonusReachedDialog();

    /// <summary>True after the fellowship has won all normal chests, until the animation of the chests has played.</summary>
    bool ShouldPlayChestAnimation();

    ProvincesOverview? GetProvincesOverview();

    SeasonalEventPointsArchive? GetPointsArchive();
}

public interface ITournamentProvinceOverviewDataProvider
{
    TournamentProvinceState GetTournamentProvinceState(ProvinceProgress progress);

    bool HasContributionData();

    /// <summary>Sorted by points, from the highest to the lowest.</summary>
    List<ITournamentContributor> GetTournamentContributorsWithArchive();

    int GetOwnTournamentPoints();

    bool HasOverviewData();
}

public sealed class TournamentDataProvider(
    ITournamentModelGetter model, ITournamentCheckpointsDataProvider checkpoints, IOwnGuildDataProvider ownGuild,
    ISeasonalEventsModelDataProvider events, IEffectsModelDataProvider effects, IOwnPlayerModelDataProvider ownPlayer,
    IMarketModelDataProvider markets, IFellowshipProgressionDataProvider progression)
    : ITournamentDataProvider, ITournamentProvinceOverviewDataProvider
{
    private int NextPoints => checkpoints.GetNextCheckpoint(GetTournamentPoints())?.Points ?? 0;

    private int ReachedPoints => checkpoints.GetReachedCheckpoint(GetTournamentPoints())?.Points ?? 0;

    public bool IsActive() => IsRunning() && ownGuild.IsInGuild;

    public bool IsRunning() => GetCurrentTournamentEvent() is not null;

    public ISeasonalEvent? GetCurrentTournamentEvent() => events.GetActiveSeasonalEventByType(SeasonalEventType.TOURNAMENT);

    public int GetCurrentPointsForCheckpoint() =>
        progression.CanContributeToTournamentProgress ? GetTournamentPoints() - ReachedPoints : 0;

    public int GetNextCheckpointTotalPoints() => progression.CanContributeToTournamentProgress ? NextPoints : 0;

    public int GetNeededPointsToNextCheckpoint() =>
        (NextPoints >= ReachedPoints ? NextPoints : GetTournamentPoints()) - ReachedPoints;

    public ResourceType? GoodType() => ResourceType.GetExistingResourceType(GetCurrentTournamentEvent()?.SubType);

    public bool HasCompletedAllCheckpoints() => HasReachedLast(checkpoints.GetAllCheckpoints());

    public int GetTournamentPoints() => progression.CanContributeToTournamentProgress ? model.GetTournamentPoints() : 0;

    public IReadOnlyList<IReward>? GetRewards() => model.GetRewards();

    public int GetTotalTournamentProvinceUpgradeTime()
    {
        var seconds = GetBaseTournamentProvinceUpgradeTime();
        var factor = effects.GetEffectFactor(EffectActionName.TOURNAMENT_COOLDOWN_REDUCTION, baseFactor: 1);
        return seconds + (int)MathF.Round(factor * seconds);
    }

    public int GetBaseTournamentProvinceUpgradeTime() => model.GetTotalTournamentProvinceUpgradeTime();

    public bool HasCompletedNormalCheckpoints() => HasReachedLast(checkpoints.GetCheckpoints());

    public string GetBonusAnimationPlayerPrefKey(string baseKey) =>
        $"{baseKey}_{ownPlayer.Id}_{markets.GetCurrentWorld()?.World.Id}";

    public bool ShouldOpenBonusReachedDialog() => ShouldPlayAnimation(TournamentConstants.BONUS_CHEST_POPUP_SHOWN_TOURNAMENT_ID);

    public bool ShouldPlayChestAnimation() => ShouldPlayAnimation(TournamentConstants.BONUS_CHEST_TRANSITION_SHOWN_TOURNAMENT_ID);

    public ProvincesOverview? GetProvincesOverview() => model.GetProvincesOverview();

    public SeasonalEventPointsArchive? GetPointsArchive() => model.GetPointsArchive();

    public TournamentProvinceState GetTournamentProvinceState(ProvinceProgress progress) =>
        progress.Level == TournamentConstants.TOURNAMENT_PROVINCE_MAX_LEVEL
            && progress.Encounters == GetProvincesOverview()?.MaxEncounters ? TournamentProvinceState.FINISHED
        : progress.UpgradeTime >= 1 ? TournamentProvinceState.UPGRADING
        : TournamentProvinceState.SELECTABLE;

    public bool HasContributionData() => HasOverviewData();

    public List<ITournamentContributor> GetTournamentContributorsWithArchive()
    {
        IEnumerable<ITournamentContributor> contributors = model.GetTournamentOverview()?.TournamentContributors ?? [];
        if (progression.ShouldDisplayFellowshipProgressTournamentUI && model.GetUsedArchivePoints() > 0)
            contributors = contributors.Append(new TournamentContributor(model.GetUsedArchivePoints()));
        return [.. contributors.OrderByDescending(each => each.Score).ThenBy(each => each.Rank)];
    }

    public int GetOwnTournamentPoints() => model.PlayerOwnedContributor()?.Score ?? 0;

    public bool HasOverviewData() => model.GetTournamentOverview() is not null;

    private bool HasReachedLast(IReadOnlyList<ITournamentCheckpoint> all) =>
        all is [.., var last] && GetTournamentPoints() >= last.Points;

    private bool ShouldPlayAnimation(string baseKey) =>
        GetCurrentTournamentEvent() is { } current && HasCompletedNormalCheckpoints()
        && !(model.GetAnimationPlayedEventId(GetBonusAnimationPlayerPrefKey(baseKey)) >= current.EventId);
}
