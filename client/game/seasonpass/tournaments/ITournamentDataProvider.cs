namespace Tessary.Client.Game.SeasonPass.Tournaments;

public interface ITournamentDataProvider
{
    bool IsTournamentRunning();
}
