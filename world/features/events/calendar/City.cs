namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The ids of all announced events, and whether each has been begun or needs no introduction.</summary>
    public Dictionary<int, bool> Occasions { get; set; } = [];

    /// <summary>
    /// When an event was last introduced to the player, or begun by the player. Before the first introduction: when the pause
    /// before it started.
    /// </summary>
    public long HeardOfOccasionAt { get; set; }

    /// <summary>The occasions that have ended without the player having been told of the end.</summary>
    public List<int> OccasionsEnded { get; set; } = [];

    /// <summary>How many occasions were introduced to the player on the day of <see cref="HeardOfOccasionAt"/>.</summary>
    public int IntroductionsThatDay { get; set; }
}
