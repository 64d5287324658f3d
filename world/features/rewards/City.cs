namespace Tessary.World.Features;

partial class City
{
    /// <summary>The ids of the portraits that the player got as rewards.</summary>
    public HashSet<string> Portraits { get; set; } = [];

    public List<PrizeOwed> PrizesOwed { get; set; } = [];

    /// <summary>Whether the client has shown the city since it last started. Before that, it cannot show prizes.</summary>
    public bool IsEntered { get; set; }
}
