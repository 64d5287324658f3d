/*
 * Copies the map size and the unlocked land from the start-up data into the game. The unlocked
 * areas come last because updating them fires a signal, whose listeners can then read the new
 * size.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.City.DrawOrder;

namespace Tessary.Client.Game.City.Grid;

public sealed class CityMapStartupParser(ICityMapSizeModelSetter mapSize, IUnlockedAreasModelSetters unlockedAreas)
    : IStartupParser
{
    public void Parse(StartupVO startup)
    {
        RotatingBufferBasedDrawOrderHelper.SetCityGridSize(startup.mapSize.width, startup.mapSize.height);
        mapSize.SetSize(startup.mapSize);
        unlockedAreas.UpdateUnlockedAreasWithVOs(startup.city_map.unlocked_areas);
    }
}
