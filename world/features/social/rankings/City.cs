namespace Tessary.World.Features;

partial class City
{
    /// <summary>The player's place among all, which moves with what others do.</summary>
    public int Rank { get; set; }
}
