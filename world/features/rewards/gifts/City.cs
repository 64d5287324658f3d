namespace Tessary.World.Features;

partial class City
{
    /// <summary>The day on which the player last collected the daily gift, in days since 1970.</summary>
    public long LastGiftDay { get; set; }

    public int GiftsCollected { get; set; }
}
