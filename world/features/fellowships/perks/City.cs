namespace Tessary.World.Features;

partial class City
{
    /// <summary>
    /// The last day for which the player has got what the perk "Shared Knowledge" gives, counted from 1 January 1970.
    /// </summary>
    public long LastShareDay { get; set; }
}
