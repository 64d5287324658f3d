namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>Which edges of a cell are decorated, and how their sprites are named.</summary>
public static class ProvinceSideHelper
{
    /// <summary>The upper edges, which are drawn with the cell. The lower edges are drawn with the cells below.</summary>
    public static readonly ProvinceSide[] Edges = [ProvinceSide.NORTHWEST, ProvinceSide.NORTH, ProvinceSide.NORTHEAST];

    public static string GetProvinceSideTypeStringFromEnum(ProvinceSide side) => side switch
    {
        ProvinceSide.NORTHWEST => "northwest",
        ProvinceSide.NORTH => "north",
        ProvinceSide.NORTHEAST => "northeast",
        _ => throw new ArgumentOutOfRangeException(nameof(side), side, "Only the upper edges are decorated."),
    };
}
