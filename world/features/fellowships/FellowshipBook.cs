namespace Tessary.World.Features;

/// <summary>The latest ids of fellowships and of membership requests in this world.</summary>
[SavedAs("FellowshipBook")]
internal sealed class FellowshipBook
{
    public int LastFellowship { get; set; } = 1000;

    public int LastRequest { get; set; }
}
