namespace Tessary.World.Features;

partial class City
{
    /// <summary>The time at which each building of limited duration stops working, by the building's id.</summary>
    public Dictionary<int, long> PowerEnds { get; set; } = [];
}
