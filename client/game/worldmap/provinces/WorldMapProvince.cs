namespace Tessary.Client.Game.WorldMap.Provinces;

/// <summary>One cell of the world map, such as a city or a gold mine.</summary>
public interface IWorldMapProvince
{
    OffsetCoordinate CellPosition { get; }

    /// <summary>"city", or the good of the cell, such as "marble".</summary>
    string Type { get; }

    ProvinceGroup Group { get; }

    bool IsScouted { get; }

    /// <summary>The cell's centre in the world.</summary>
    Vector2 Position { get; }
}

/// <summary>Provinces on the same cell are equal, whatever their kinds.</summary>
public abstract class WorldMapProvince(int columnIndex, int rowIndex) : IWorldMapProvince, IEquatable<WorldMapProvince>
{
    public OffsetCoordinate CellPosition { get; } = new(columnIndex, rowIndex);

    public string Type { get; } = CellTypeHelper.GetCellType(new OffsetCoordinate(columnIndex, rowIndex));

    public abstract ProvinceGroup Group { get; }

    public virtual bool IsScouted => false;

    public Vector2 Position => HexGridUtils.GetCellCoordinatesAt(CellPosition);

    public static bool operator ==(WorldMapProvince? a, WorldMapProvince? b) => a?.Equals(b) ?? b is null;

    public static bool operator !=(WorldMapProvince? a, WorldMapProvince? b) => !(a == b);

    public bool Equals(WorldMapProvince? other) => other is not null && CellPosition == other.CellPosition;

    public override bool Equals(object? obj) => Equals(obj as WorldMapProvince);

    public override int GetHashCode() => CellPosition.GetHashCode();

    public override string ToString() => $"{GetType().Name} {CellPosition}";
}
