namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncounter
{
    EncounterType Type { get; }
}
