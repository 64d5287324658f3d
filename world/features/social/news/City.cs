namespace Tessary.World.Features;

partial class City
{
    /// <summary>The ids of the news that the player has read, as long as it is current.</summary>
    public HashSet<int> ReadNews { get; set; } = [];
}
