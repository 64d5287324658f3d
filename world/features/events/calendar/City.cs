namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The occasions that the player has been told of, and whether they have seen the introduction and begun.</summary>
    public Dictionary<int, bool> Occasions { get; set; } = [];

    /// <summary>When the last of them was told or begun, or at first when one could have been told.</summary>
    public long HeardOfOccasionAt { get; set; }

    /// <summary>Those that are over without the player having been told.</summary>
    public List<int> OccasionsEnded { get; set; } = [];

    /// <summary>How many were introduced to them on the day of <see cref="HeardOfOccasionAt"/>.</summary>
    public int IntroductionsThatDay { get; set; }
}
