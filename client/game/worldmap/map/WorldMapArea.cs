/*
 * Identifies an area by the text of its id and reads its grid position from that text once, on
 * construction. The id "3,-2" gives Q 3 and R -2, and an unreadable id throws a FormatException.
 */
using System.Globalization;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>A part of the world map that the server has sent.</summary>
public sealed class WorldMapArea(string id) : IWorldMapArea, IEquatable<WorldMapArea>
{
    public string Id => id;

    public OffsetCoordinate CellPosition { get; } = Parse(id);

    /// <summary>
    /// Compares the text, not the position: "1,2" and "1, 2" name the same place but are not equal.
    /// </summary>
    public bool Equals(WorldMapArea? other) => Id == other?.Id;

    public override bool Equals(object? obj) => Equals(obj as WorldMapArea);

    public override int GetHashCode() => Id.GetHashCode(StringComparison.Ordinal);

    public override string ToString() => $"WorldMapArea ({Id})";

    private static OffsetCoordinate Parse(string id)
    {
        var parts = id.Split(',');
        if (!int.TryParse(parts[0], CultureInfo.InvariantCulture, out var column))
            throw new FormatException($"Could not parse rowIndex from {parts[0]}");
        // An id without a comma gives null here, which fails to parse and so ends in the same
        // exception type.
        if (!int.TryParse(parts.ElementAtOrDefault(1), CultureInfo.InvariantCulture, out var row))
            throw new FormatException($"Could not parse columnIndex from {parts.ElementAtOrDefault(1)}");
        return new OffsetCoordinate(column, row);
    }
}
