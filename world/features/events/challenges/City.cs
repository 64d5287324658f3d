namespace Tessary.World.Features;

partial class City
{
    /// <summary>The id of the challenge in which the player earned the medals in the city's stock.</summary>
    public int ChallengeOccasion { get; set; }
}
