namespace Tessary.World.Features;

partial class City
{
    /// <summary>
    /// The player's progress in the current spire event. After the event, it is kept until the rewards are calculated.
    /// </summary>
    public SpireClimb? Climb { get; set; }

    /// <summary>The player's results in earlier spire events. The latest comes first.</summary>
    public List<SpireResult> PastClimbs { get; set; } = [];
}
