namespace Tessary.Client.Game.WorldMap.Encounters;

public interface ITournamentProvinceModelDataProvider
{
    int PlayerSquadSize { get; }
}
