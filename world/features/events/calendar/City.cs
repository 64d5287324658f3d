namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The ids of all announced events. The value is false while the event waits for the player to begin it.</summary>
    public Dictionary<int, bool> Occasions { get; set; } = [];

    /// <summary>
    /// Between two introductions of events there is a pause. This is when the latest pause started. The pause starts anew when
    /// the player begins an event.
    /// </summary>
    public long HeardOfOccasionAt { get; set; }

    /// <summary>The occasions that have ended without the player having been told of the end.</summary>
    public List<int> OccasionsEnded { get; set; } = [];

    /// <summary>How many occasions were introduced to the player on the day of <see cref="HeardOfOccasionAt"/>.</summary>
    public int IntroductionsThatDay { get; set; }
}
