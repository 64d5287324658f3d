namespace Tessary.Client.Game.SeasonPass.Tournaments;

[Unbuilt]
public interface ITournamentDataProvider
{
    bool IsTournamentRunning();

    /// <summary>In seconds.</summary>
    int GetBaseTournamentProvinceUpgradeTime();
}
