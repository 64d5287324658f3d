namespace Tessary.Client.Game.SeasonPass.Tournaments;

[Unbuilt]
public interface ITournamentDataProvider
{
    bool IsTournamentRunning();

    /// <summary>A tournament is running, and the player is in a fellowship.</summary>
    bool IsActive();

    bool ShouldOpenBonusReachedDialog();

    /// <summary>In seconds.</summary>
    int GetBaseTournamentProvinceUpgradeTime();

    /// <summary>In seconds, as shortened by the player's bonuses.</summary>
    int GetTotalTournamentProvinceUpgradeTime();
}
