namespace Tessary.World.Features;

partial class City
{
    /// <summary>The day of the last share of knowledge, counted from the first of 1970.</summary>
    public long LastShareDay { get; set; }
}
