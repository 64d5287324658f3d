using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Client.Game.WorldMap;

/// <summary>Converts between positions and cells, which are flat-topped hexagons. Odd columns are half a cell lower.</summary>
public static class HexGridUtils
{
    /// <summary>The distance from a cell's centre to its corners.</summary>
    public const float OUTER_RADIUS = 1.15f;

    public const float THREE_QUARTER_WIDTH = 1.5f * OUTER_RADIUS;
    public const float HALF_HEIGHT = 1;

    private const float INV_DET = 1 / (2 * THREE_QUARTER_WIDTH * HALF_HEIGHT);

    public static readonly float InternalRadius = HexMathHelper.CalcInternalRadius(OUTER_RADIUS);

    public static Vector2 GetCellCoordinatesAt(OffsetCoordinate cellPosition) =>
        new(
            cellPosition.Q * THREE_QUARTER_WIDTH,
            -2 * HALF_HEIGHT * (0.5f * cellPosition.Q + new AxialCoordinate(cellPosition).V));

    public static OffsetCoordinate GetCellPosition(Vector2 position) => new(ToAxial(position));

    public static AxialCoordinate ToAxial(Vector2 position) => AxialCoordinate.Round(
        position.X * 2 * HALF_HEIGHT * INV_DET, (position.X * HALF_HEIGHT + position.Y * THREE_QUARTER_WIDTH) * -INV_DET);

    public static OffsetCoordinate GetNeighbourCellCoordinate(OffsetCoordinate cellPosition, ProvinceSide side) =>
        new(new AxialCoordinate(cellPosition).GetNeighbour(side));

    /// <summary>Returns a vector in the given direction. Its length is the distance from a cell's centre to an edge.</summary>
    public static Vector2 Polar(float angle) => new Vector2(MathF.Cos(angle), MathF.Sin(angle)) * InternalRadius;
}
