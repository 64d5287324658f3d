namespace Tessary.World.Features;

partial class City
{
    public SeasonPlay SeasonPlay { get; set; } = new();
}
