namespace Tessary.World.Features;

partial class City
{
    /// <summary>The player's way up the spire that is open, or was open last.</summary>
    public SpireClimb? Climb { get; set; }

    /// <summary>How earlier climbs have ended, the latest first.</summary>
    public List<SpireResult> PastClimbs { get; set; } = [];
}
