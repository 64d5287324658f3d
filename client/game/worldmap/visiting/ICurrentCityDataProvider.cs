using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.City.Streets;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>The city on the screen: the visited player's during a visit, else the own one.</summary>
public interface ICurrentCityDataProvider
{
    IAbstractCityMapDataProvider? GetCurrentDataProvider();

    Race? GetCurrentRace();

    int GetTechnologyIndex();

    InhabitantsStreetsProvider GetInhabitantsStreetsProvider();

    bool IsVisiting();
}
