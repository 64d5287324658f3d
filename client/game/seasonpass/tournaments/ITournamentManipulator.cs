namespace Tessary.Client.Game.SeasonPass.Tournaments;

public interface ITournamentManipulator
{
    void SetTotalTournamentProvinceUpgradeTime(int seconds);
}
