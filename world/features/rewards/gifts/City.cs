namespace Tessary.World.Features;

partial class City
{
    /// <summary>The day of the last gift, in days since 1970.</summary>
    public long LastGiftDay { get; set; }

    public int GiftsCollected { get; set; }
}
