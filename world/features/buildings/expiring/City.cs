namespace Tessary.World.Features;

partial class City
{
    /// <summary>
    /// When each building that lasts only for a time loses its power, by its id. Under construction that is a forecast.
    /// </summary>
    public Dictionary<int, long> PowerEnds { get; set; } = [];
}
