namespace Tessary.World.Features;

/// <summary>What has been founded and asked for in this world.</summary>
[SavedAs("FellowshipBook")]
internal sealed class FellowshipBook
{
    public int LastFellowship { get; set; } = 1000;

    public int LastRequest { get; set; }
}
