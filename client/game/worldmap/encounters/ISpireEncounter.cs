namespace Tessary.Client.Game.WorldMap.Encounters;

public interface ISpireEncounter;
