namespace Tessary.World.Features;

partial class City
{
    public Workbench Workbench { get; set; } = new();
}
