namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The occasions that the player has been told of, and whether they have seen the introduction and begun.</summary>
    public Dictionary<int, bool> Occasions { get; set; } = [];

    /// <summary>
    /// When the player was last told of an occasion or began one. At first, when one could have been told.
    /// </summary>
    public long HeardOfOccasionAt { get; set; }

    /// <summary>The occasions that have ended without the player having been told of the end.</summary>
    public List<int> OccasionsEnded { get; set; } = [];

    /// <summary>How many occasions were introduced to the player on the day of <see cref="HeardOfOccasionAt"/>.</summary>
    public int IntroductionsThatDay { get; set; }
}
