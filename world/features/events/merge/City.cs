namespace Tessary.World.Features;

partial class City
{
    public MergeBoard MergeBoard { get; set; } = new();
}
