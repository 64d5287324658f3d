namespace Tessary.World.Features;

partial class City
{
    /// <summary>The ids of those that are still current.</summary>
    public HashSet<int> ReadNews { get; set; } = [];
}
