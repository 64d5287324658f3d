namespace Tessary.World.Features;

partial class City
{
    /// <summary>The player's rank among all players. It also changes when other players gain or lose points.</summary>
    public int Rank { get; set; }
}
