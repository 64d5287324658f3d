namespace Tessary.Client.Game.SeasonPass.Tournaments;

public interface ITournamentDataProvider
{
    bool IsTournamentRunning();

    /// <summary>In seconds.</summary>
    int GetBaseTournamentProvinceUpgradeTime();
}
