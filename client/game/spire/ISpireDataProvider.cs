namespace Tessary.Client.Game.Spire;

public interface ISpireDataProvider
{
    bool HasEncounterData();
}
