namespace Tessary.World.Features;

internal sealed partial class City
{
    /// <summary>The ids of announced events that are not over. False while an event waits for the player to begin it.</summary>
    public Dictionary<int, bool> Occasions { get; set; } = [];

    /// <summary>
    /// When an event was last announced to the player, or begun by the player. The next announcement comes some time later.
    /// </summary>
    public long HeardOfOccasionAt { get; set; }

    /// <summary>The ids of events that have ended, but whose end the client was not told of yet.</summary>
    public List<int> OccasionsEnded { get; set; } = [];

    /// <summary>How many events were announced to the player on the day of <see cref="HeardOfOccasionAt"/>.</summary>
    public int IntroductionsThatDay { get; set; }
}
