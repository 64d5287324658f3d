/*
 * Holds the client's tournament state in memory, apart from the ids of shown animations, which go
 * to the player's preferences. Readers use the getter interface and TournamentManipulator the
 * setter interface; TournamentModel implements both over the same fields. The setters only store
 * values and fire no signals, so the manipulator has to fire them after writing. Invalidate resets
 * the overviews, the points and the unlock time.
 */
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentModelGetter
{
    /// <summary>Whether the window for the end of a tournament was shown or skipped since the program started.</summary>
    bool DidShowTournamentEndDialog { get; }

    ITournamentOverview? GetTournamentOverview();

    /// <summary>
    /// The player's own entry from the overview, or null if there is none or no overview has been
    /// stored.
    /// </summary>
    ITournamentContributor? PlayerOwnedContributor();

    /// <summary>
    /// Null until an overview of the provinces is stored, and again after Invalidate.
    /// </summary>
    ProvincesOverview? GetProvincesOverview();

    int GetTournamentPoints();

    /// <summary>
    /// The part of the total that comes from the archive. TournamentDataProvider lists it as an
    /// entry of its own if it is above 0 and the fellowship progress UI is shown.
    /// </summary>
    int GetUsedArchivePoints();

    /// <summary>Null until the server has sent the tournament's overview.</summary>
    IReadOnlyList<IReward>? GetRewards();

    /// <summary>How many seconds a completed province stays closed if the player has no bonuses.</summary>
    int GetTotalTournamentProvinceUpgradeTime();

    /// <summary>Returns the id of the last tournament that showed the animation with this key.</summary>
    int? GetAnimationPlayedEventId(string key);

    /// <summary>
    /// Null until the first answer about the archive is stored.
    /// </summary>
    SeasonalEventPointsArchive? GetPointsArchive();
}

public interface ITournamentModelSetter
{
    bool DidShowTournamentEndDialog { get; set; }

    void UpdateTournamentPoints(int totalPoints);

    void UpdateUsedArchivePoints(int points);

    void UpdateTournamentProvincesOverview(ProvincesOverview overview);

    void UpdatePlayerOwnedContributor(ITournamentContributor? contributor);

    void UpdateTournamentOverview(TournamentOverview overview);

    void SetTotalTournamentProvinceUpgradeTime(int seconds);

    /// <summary>
    /// The key must come from GetBonusAnimationPlayerPrefKey, because the data provider looks the
    /// id up under that key.
    /// </summary>
    void SaveAnimationPlayedEventId(string key, int tournamentEventId);

    void UpdateTournamentPointsArchive(SeasonalEventPointsArchive archive);
}

public sealed class TournamentModel : InvalidatableModel, ITournamentModelSetter, ITournamentModelGetter
{
    private ITournamentOverview? tournamentOverview;
    private ITournamentContributor? playerOwnedContributor;
    private ProvincesOverview? provincesOverview;
    private SeasonalEventPointsArchive? seasonalEventPointsArchive;
    /// <summary>
    /// These are 0 before data arrives and after Invalidate, so a 0 doesn't tell whether the server
    /// has answered.
    /// </summary>
    private int usedArchivePoints, tournamentPoints, tournamentProvinceUnlockTime;

    public bool DidShowTournamentEndDialog { get; set; }

    public ITournamentOverview? GetTournamentOverview() => tournamentOverview;

    public ITournamentContributor? PlayerOwnedContributor() => playerOwnedContributor;

    public ProvincesOverview? GetProvincesOverview() => provincesOverview;

    public int GetTournamentPoints() => tournamentPoints;

    public int GetUsedArchivePoints() => usedArchivePoints;

    public IReadOnlyList<IReward>? GetRewards() => tournamentOverview?.Rewards;

    public int GetTotalTournamentProvinceUpgradeTime() => tournamentProvinceUnlockTime;

    /// <summary>
    /// Null means that nothing is saved under the key. The data provider's comparison with the
    /// current event id is then false, so the animation counts as not yet played. With 7 saved, it
    /// counts as played for event 7 but not for event 8.
    /// </summary>
    public int? GetAnimationPlayedEventId(string key) => PlayerPrefsHelper.HasKey(key) ? PlayerPrefsHelper.GetInt(key) : null;

    public SeasonalEventPointsArchive? GetPointsArchive() => seasonalEventPointsArchive;

    public void UpdateTournamentPoints(int totalPoints) => tournamentPoints = totalPoints;

    public void UpdateUsedArchivePoints(int points) => usedArchivePoints = points;

    public void UpdateTournamentProvincesOverview(ProvincesOverview overview) => provincesOverview = overview;

    public void UpdatePlayerOwnedContributor(ITournamentContributor? contributor) => playerOwnedContributor = contributor;

    public void UpdateTournamentOverview(TournamentOverview overview) => tournamentOverview = overview;

    public void SetTotalTournamentProvinceUpgradeTime(int seconds) => tournamentProvinceUnlockTime = seconds;

    public void SaveAnimationPlayedEventId(string key, int tournamentEventId) => PlayerPrefsHelper.SetInt(key, tournamentEventId);

    public void UpdateTournamentPointsArchive(SeasonalEventPointsArchive archive) => seasonalEventPointsArchive = archive;

    /// <summary>
    /// The getters for the values reset here return null or 0 until new answers are stored, so
    /// HasOverviewData in the data provider is false again and the contributor list is empty.
    /// </summary>
    public override void Invalidate()
    {
        tournamentOverview = null;
        playerOwnedContributor = null;
        provincesOverview = null;
        usedArchivePoints = 0;
        tournamentPoints = 0;
        tournamentProvinceUnlockTime = 0;
    }
}
