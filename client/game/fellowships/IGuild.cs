using Tessary.Client.Game.Fellowships.Trophies;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>All that is known of a fellowship. News of it comes as another object.</summary>
public interface IGuild : IGuildInfo
{
    List<IGuildMember> Members { get; }

    string Description { get; }

    GuildAcquisition GuildAcquisition { get; }

    bool IsInvitationAllowed { get; }

    int Rank { get; }

    int Points { get; }

    int Level { get; }

    IReadOnlyList<ITrophy> Trophies { get; }

    List<GuildMembershipRequest> MembershipRequests { get; }

    void UpdateGuildLevel(int level);
}
