namespace Tessary.Client.Game.WorldMap.Map;

/// <summary>How the sprites of edges are named.</summary>
public static class ProvinceSideHelper
{
    /// <summary>The edges that belong to a cell; the lower three are its neighbours'.</summary>
    public static readonly ProvinceSide[] Edges = [ProvinceSide.NORTHWEST, ProvinceSide.NORTH, ProvinceSide.NORTHEAST];

    public static string GetProvinceSideTypeStringFromEnum(ProvinceSide side) => side switch
    {
        ProvinceSide.NORTHWEST => "northwest",
        ProvinceSide.NORTH => "north",
        ProvinceSide.NORTHEAST => "northeast",
        _ => throw new ArgumentOutOfRangeException(nameof(side), side, "Only the upper edges are decorated."),
    };
}
