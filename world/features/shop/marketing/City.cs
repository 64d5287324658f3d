namespace Tessary.World.Features;

partial class City
{
    /// <summary>The ids of the interstitials that the player has accepted or closed.</summary>
    public HashSet<string> InterstitialsAnswered { get; set; } = [];
}
