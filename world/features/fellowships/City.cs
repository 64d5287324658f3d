namespace Tessary.World.Features;

partial class City
{
    /// <summary>When a neighbour will next apply to the player's fellowship or invite the player to theirs.</summary>
    public long NextApproach { get; set; }

    /// <summary>How many invitations and applications the player can answer and has not seen yet.</summary>
    public int UnseenRequests { get; set; }
}
