namespace Tessary.World.Features;

/// <summary>An application to a fellowship, or an invitation to join it.</summary>
internal sealed class MembershipRequest
{
    public int Id { get; set; }

    public int Player { get; set; }

    /// <summary>The member who has invited the player; 0 for an application.</summary>
    public int InvitedBy { get; set; }

    /// <summary>When the request was made, in Unix seconds.</summary>
    public long Made { get; set; }
}
