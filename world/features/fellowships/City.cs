namespace Tessary.World.Features;

partial class City
{
    /// <summary>When a neighbour will next apply to the player's fellowship or invite the player to theirs.</summary>
    public long NextApproach { get; set; }

    /// <summary>Invitations, or applications that the player may decide on, since the player last looked.</summary>
    public int UnseenRequests { get; set; }
}
