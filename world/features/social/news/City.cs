namespace Tessary.World.Features;

partial class City
{
    /// <summary>The ids of the current news that the player has read.</summary>
    public HashSet<int> ReadNews { get; set; } = [];

    /// <summary>The number of the week whose news the player gets.</summary>
    public long NewsWeek { get; set; }
}
