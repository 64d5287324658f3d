namespace Tessary.World.Features;

/// <summary>The last ids that were given to fellowships and membership requests in this world.</summary>
[SavedAs("FellowshipBook")]
internal sealed class FellowshipBook
{
    public int LastFellowship { get; set; } = 1000;

    public int LastRequest { get; set; }
}
