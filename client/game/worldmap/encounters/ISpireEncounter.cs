namespace Tessary.Client.Game.WorldMap.Encounters;

public interface ISpireEncounter : IEncounter
{
    int SquadSize { get; }
}
