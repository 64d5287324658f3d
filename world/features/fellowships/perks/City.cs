namespace Tessary.World.Features;

partial class City
{
    /// <summary>The last day on which the perk "Shared Knowledge" gave something, counted from 1 January 1970.</summary>
    public long LastShareDay { get; set; }
}
