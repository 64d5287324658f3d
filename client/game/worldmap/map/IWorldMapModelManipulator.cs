using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>The way by which controllers change the map: it reads the server's records and tells of every change.</summary>
public interface IWorldMapModelManipulator
{
    void UpdateSize(int mapAreaLength, int mapAreaHeight);

    /// <summary>Records that cannot be read are reported and left out.</summary>
    void UpdateAreas(List<WorldMapAreaVO> newAreasVOs);

    void UpdateProvince(IWorldMapProvince province);

    /// <inheritdoc cref="UpdateAreas"/>
    void UpdateProvince(AbstractProvinceVO vo);

    void NotifyProvinceExpired(ITrackingProvince trackingProvince);

    void UpdateIncompleteProvinces(List<GoodProvinceVO> goodProvinceVos);

    /// <summary>Tells nobody.</summary>
    void Clear();
}
