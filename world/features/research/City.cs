namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>Knowledge points invested, by technology key.</summary>
    public Amounts Invested { get; set; } = [];

    public HashSet<string> Researched { get; set; } = [];

    /// <summary>The chapters whose gates were opened.</summary>
    public HashSet<int> OpenGates { get; set; } = [];

    /// <summary>
    /// How many provinces count as completed from the beginning, in a city with a head start. They are not on the map.
    /// </summary>
    public int EarlierProvinces { get; set; }

    /// <summary>When the next knowledge point arrives; 0 while the store of them is full.</summary>
    public long KnowledgeDue { get; set; }
}
