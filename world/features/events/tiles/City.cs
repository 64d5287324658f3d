namespace Tessary.World.Features;

partial class City
{
    public TileBoard TileBoard { get; set; } = new();
}
