namespace Tessary.World.Features;

/// <summary>An application or, if somebody has invited the player, an invitation.</summary>
internal sealed class MembershipRequest
{
    public int Id { get; set; }

    public int Player { get; set; }

    /// <summary>0 for an application.</summary>
    public int InvitedBy { get; set; }

    /// <summary>In Unix seconds.</summary>
    public long Made { get; set; }
}
