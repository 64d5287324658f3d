namespace Tessary.Client.Game.SeasonPass.Tournaments;

public interface ITournamentManipulator
{
    bool DidShowTournamentEndDialog { set; }

    void SetTotalTournamentProvinceUpgradeTime(int seconds);
}
