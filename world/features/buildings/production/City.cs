namespace Tessary.World.Features;

internal sealed partial class City
{
    public List<Order> Orders { get; set; } = [];
}
