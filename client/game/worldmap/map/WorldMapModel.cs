using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public interface IWorldMapModelGetter
{
    /// <summary>The player's own city. Null until the server has sent the area around it.</summary>
    IPlayerProvince? PlayerProvince { get; }

    /// <summary>Returns all provinces that the server has sent, in the order in which they arrived.</summary>
    IWorldMapProvince[] GetProvinces();

    /// <summary>Returns an empty province if the server has not sent this cell.</summary>
    IWorldMapProvince GetProvinceAt(OffsetCoordinate cellPosition);

    IPlayerProvince? GetPlayerProvince(int playerId);

    /// <summary>Returns a <see cref="VirtualWorldMapArea"/> as a placeholder if the server has not sent the area.</summary>
    IWorldMapArea GetWorldAreaAt(OffsetCoordinate cellPosition);

    IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate cellPosition);

    IWorldMapProvince GetProvinceAtSide(IWorldMapProvince province, ProvinceSide side);
}

public interface IWorldMapModelSetter
{
    /// <summary>Sets the width and height of each area, in cells.</summary>
    void UpdateSize(int mapAreaLength, int mapAreaHeight);

    /// <summary>Stores the area and its provinces, and finds the player's own city among them.</summary>
    void UpdateAreas(IWorldMapArea worldMapArea, List<IWorldMapProvince> provinces);

    void UpdateProvince(IWorldMapProvince province);

    /// <summary>Lets the player enter a tournament province again when its countdown has ended.</summary>
    void NotifyProvinceExpired(ITrackingProvince trackingProvince);

    void Clear();
}

/// <summary>The part of the world map that the server has sent. Cleared whenever the player opens or leaves the map.</summary>
public sealed class WorldMapModel(WorldMapAreaFactory areas, IOwnPlayerModelDataProvider ownPlayer)
    : InvalidatableModel, IWorldMapModelGetter, IWorldMapModelSetter
{
    private readonly Dictionary<OffsetCoordinate, IWorldMapArea> receivedAreas = [];
    private readonly OrderedDictionary<OffsetCoordinate, IWorldMapProvince> provinces = [];
    private readonly Dictionary<int, IPlayerProvince> cities = [];

    public IPlayerProvince? PlayerProvince { get; private set; }

    public IWorldMapProvince[] GetProvinces() => [.. provinces.Values];

    public IWorldMapProvince GetProvinceAt(OffsetCoordinate cellPosition) =>
        provinces.TryGetValue(cellPosition, out var province) ? province
        : CellTypeHelper.IsCity(cellPosition) ? new EmptyPlayerProvince(cellPosition.Q, cellPosition.R)
        : new EmptyGoodProvince(cellPosition.Q, cellPosition.R);

    public IPlayerProvince? GetPlayerProvince(int playerId) => cities.GetValueOrDefault(playerId);

    public IWorldMapArea GetWorldAreaAt(OffsetCoordinate cellPosition) =>
        receivedAreas.GetValueOrDefault(cellPosition) ?? areas.CreateVirtualWorldMapArea(cellPosition);

    public IWorldMapProvince[] GetProvincesForAreaAt(OffsetCoordinate cellPosition) =>
        [.. areas.GetProvincesForArea(cellPosition).Select(GetProvinceAt)];

    public IWorldMapProvince GetProvinceAtSide(IWorldMapProvince province, ProvinceSide side) =>
        GetProvinceAt(HexGridUtils.GetNeighbourCellCoordinate(province.CellPosition, side));

    public void UpdateSize(int mapAreaLength, int mapAreaHeight) => areas.UpdateSize(mapAreaLength, mapAreaHeight);

    public void UpdateAreas(IWorldMapArea worldMapArea, List<IWorldMapProvince> provinces)
    {
        receivedAreas[worldMapArea.CellPosition] = worldMapArea;
        foreach (var province in provinces)
        {
            UpdateProvince(province);
            if (province is IPlayerProvince city && city.PlayerId == ownPlayer.Id)
                PlayerProvince = city;
        }
    }

    public void UpdateProvince(IWorldMapProvince province)
    {
        provinces[province.CellPosition] = province;
        if (province is IPlayerProvince city)
            cities[city.PlayerId] = city;
    }

    public void NotifyProvinceExpired(ITrackingProvince trackingProvince)
    {
        if (trackingProvince is ITournamentProvince { IsFinishedAtMaxLevel: false } tournament)
            tournament.NumberOfCompletedEncounters = 0;
    }

    public void Clear() => Invalidate();

    public override void Invalidate()
    {
        receivedAreas.Clear();
        provinces.Clear();
        cities.Clear();
        PlayerProvince = null;
    }
}
