using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Chooses pictures, such as trees or a lake, that cover the edges between neighbouring tiles.</summary>
public sealed class CellDecorator(IWorldMapDataProvider worldMap)
{
    private const float NORTH_WEST_ANGLE = 2.5061946f, NORTH_ANGLE = MathF.PI / 2, NORTH_EAST_ANGLE = 0.6353981f;

    private static readonly Vector2[] EdgePositions =
        [HexGridUtils.Polar(NORTH_WEST_ANGLE), HexGridUtils.Polar(NORTH_ANGLE), HexGridUtils.Polar(NORTH_EAST_ANGLE)];

    private static readonly string[] Borders = Array.ConvertAll(
        ProvinceSideHelper.Edges, side => $"blank_{ProvinceSideHelper.GetProvinceSideTypeStringFromEnum(side)}_green");

    private readonly DecorationCollection green = new("green", WorldMapConstants.GREEN_BORDERS);
    private readonly DecorationCollection paper = new("paper", WorldMapConstants.PAPER_BORDERS);

    /// <summary>Returns the decorations for the three upper edges. The lower edges belong to the cells below.</summary>
    public CellDecoration[] CreateCellDecorations(IWorldMapProvince province) => Array.ConvertAll(
        ProvinceSideHelper.Edges,
        side => new CellDecoration(DetermineDecorationSpriteName(province, side), province.Position + EdgePositions[(int)side]));

    private string DetermineDecorationSpriteName(IWorldMapProvince province, ProvinceSide side)
    {
        var neighbour = worldMap.GetProvinceAt(HexGridUtils.GetNeighbourCellCoordinate(province.CellPosition, side));

        // The edge of the scouted land gets a blank picture instead of trees.
        return province.IsScouted != neighbour.IsScouted ? Borders[(int)side]
            : (province.IsScouted ? green : paper).GetTypeAt(province.CellPosition, side);
    }
}
