namespace Tessary.Client.Game.WorldMap.Map;

public static class HexMathHelper
{
    public const float DEGREE_30 = MathF.PI / 6;

    public static readonly float COS_30 = MathF.Cos(DEGREE_30);

    /// <summary>The distance from a hexagon's centre to the middle of an edge.</summary>
    /// <param name="radius">The distance from the centre to a corner.</param>
    public static float CalcInternalRadius(float radius) => radius * COS_30;
}
