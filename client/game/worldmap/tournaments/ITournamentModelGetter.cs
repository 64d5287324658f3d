using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentModelGetter
{
    /// <summary>Whether a tournament's end was shown since the program started.</summary>
    bool DidShowTournamentEndDialog { get; }

    ITournamentOverview? GetTournamentOverview();

    ITournamentContributor? PlayerOwnedContributor();

    ProvincesOverview? GetProvincesOverview();

    int GetTournamentPoints();

    int GetUsedArchivePoints();

    /// <summary>None before the first overview.</summary>
    IReadOnlyList<IReward>? GetRewards();

    /// <summary>In seconds, without the player's bonuses.</summary>
    int GetTotalTournamentProvinceUpgradeTime();

    /// <summary>The tournament stored under that key, if there is one.</summary>
    int? GetAnimationPlayedEventId(string key);

    SeasonalEventPointsArchive? GetPointsArchive();
}
