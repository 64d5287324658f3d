namespace Tessary.World.Features;

internal sealed partial class City
{
    public List<Province> Provinces { get; set; } = [];
}
