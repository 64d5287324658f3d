namespace Tessary.World.Features;

/// <summary>The ids of the real players of a world, in the order in which they joined.</summary>
[SavedAs("Residents")]
internal sealed class Residents
{
    public List<int> Ids { get; set; } = [];
}
