namespace Tessary.World.Features;

internal sealed partial class City
{
    public Stock Stock { get; set; } = new();

    public Dictionary<int, int> PackagesBought { get; set; } = [];

    /// <summary>The good of each quality that relics boost.</summary>
    public List<string> BoostedGoods { get; set; } = [];
}
