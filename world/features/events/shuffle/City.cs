namespace Tessary.World.Features;

partial class City
{
    public ShuffleBoard ShuffleBoard { get; set; } = new();
}
