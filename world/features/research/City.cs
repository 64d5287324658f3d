namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>Knowledge points invested, by technology key.</summary>
    public Amounts Invested { get; set; } = [];

    public HashSet<string> Researched { get; set; } = [];

    /// <summary>The chapters whose gates were opened.</summary>
    public HashSet<int> OpenGates { get; set; } = [];

    /// <summary>The number of completed provinces that are not on the map. Only cities with a head start have any.</summary>
    public int EarlierProvinces { get; set; }

    /// <summary>When the next knowledge point arrives; 0 while the store of them is full.</summary>
    public long KnowledgeDue { get; set; }
}
