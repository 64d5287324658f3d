namespace Tessary.World.Features;

partial class City
{
    /// <summary>What the player has taken up or closed, by its id.</summary>
    public HashSet<string> InterstitialsAnswered { get; set; } = [];
}
