namespace Tessary.Client.Game.WorldMap.Encounters;

[Unbuilt]
public interface ITournamentProvinceModelDataProvider
{
    int PlayerSquadSize { get; }
}
