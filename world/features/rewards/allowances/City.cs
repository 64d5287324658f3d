namespace Tessary.World.Features;

partial class City
{
    public List<Allowance> Allowances { get; set; } = [];
}
