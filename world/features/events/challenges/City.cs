namespace Tessary.World.Features;

partial class City
{
    /// <summary>The challenge that the medals in the stock were earned in, by its id.</summary>
    public int ChallengeOccasion { get; set; }
}
