using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public interface IWorldMapModelSetter
{
    /// <summary>How many cells an area is long and high.</summary>
    void UpdateSize(int mapAreaLength, int mapAreaHeight);

    /// <summary>Stores the area and its provinces, and finds the player's own city among them.</summary>
    void UpdateAreas(IWorldMapArea worldMapArea, List<IWorldMapProvince> provinces);

    void UpdateProvince(IWorldMapProvince province);

    /// <summary>A tournament province starts over, unless it has reached its last level.</summary>
    void NotifyProvinceExpired(ITrackingProvince trackingProvince);

    void Clear();
}
