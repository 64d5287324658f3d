using Tessary.Client.Game.City.Map;

namespace Tessary.Client.Game.WorldMap.Visiting;

[Unbuilt]
public interface ICurrentCityDataProvider
{
    /// <summary>The visited player's city during a visit, else the own one.</summary>
    IAbstractCityMapDataProvider? GetCurrentDataProvider();
}
