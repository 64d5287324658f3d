namespace Tessary.World.Features;

partial class City
{
    /// <summary>The portraits gained, besides those that everybody has.</summary>
    public HashSet<string> Portraits { get; set; } = [];

    public List<PrizeOwed> PrizesOwed { get; set; } = [];
}
