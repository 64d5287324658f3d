namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>What stands on one cell of the world map.</summary>
public interface IWorldMapProvince
{
    OffsetCoordinate CellPosition { get; }

    /// <summary>"city", or the good that the cell bears.</summary>
    string Type { get; }

    ProvinceGroup Group { get; }

    bool IsScouted { get; }

    /// <summary>The cell's centre in the world.</summary>
    Vector2 Position { get; }
}
