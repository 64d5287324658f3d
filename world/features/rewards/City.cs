namespace Tessary.World.Features;

partial class City
{
    /// <summary>The portraits gained, besides those that everybody has.</summary>
    public HashSet<string> Portraits { get; set; } = [];

    public List<PrizeOwed> PrizesOwed { get; set; } = [];

    /// <summary>The client has entered the city since the last start-up, so it can show a prize at once.</summary>
    public bool IsEntered { get; set; }
}
