namespace Tessary.World.Features;

/// <summary>The people who play in this world, in the order in which they came.</summary>
[SavedAs("Residents")]
internal sealed class Residents
{
    public List<int> Ids { get; set; } = [];
}
