namespace Tessary.Client.Game.WorldMap.Encounters;

[Unbuilt]
public interface IEncountersModelDataProvider
{
    IGoodProvince? CurrentProvince { get; }

    ISpireEncounter SpireEncounter { get; }
}
