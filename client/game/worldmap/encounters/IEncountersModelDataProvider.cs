namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelDataProvider
{
    IGoodProvince? CurrentProvince { get; }

    ISpireEncounter SpireEncounter { get; }
}
