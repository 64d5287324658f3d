namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>Knowledge points invested, by technology key.</summary>
    public Amounts Invested { get; set; } = [];

    public HashSet<string> Researched { get; set; } = [];

    /// <summary>
    /// Whether what the city has begun to research follows the present prices; see <see cref="FormerPrices"/>.
    /// </summary>
    public bool HasSharedPrices { get; set; }

    /// <summary>The chapters whose gates the player has opened.</summary>
    public HashSet<int> OpenGates { get; set; } = [];

    /// <summary>
    /// How many provinces count as completed although they are not on the map. Only cities that start in a later chapter have
    /// some.
    /// </summary>
    public int EarlierProvinces { get; set; }

    /// <summary>
    /// When the city gets its next knowledge point, in Unix seconds. 0 while the city has as many points as it can hold.
    /// </summary>
    public long KnowledgeDue { get; set; }

    /// <summary>How many seconds the scholars had worked on the next point when the city could hold no more.</summary>
    public int KnowledgeBegun { get; set; }
}
