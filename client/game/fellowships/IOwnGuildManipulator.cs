using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Changes the player's fellowship and tells of it. Without a fellowship most of it does nothing.</summary>
public interface IOwnGuildManipulator
{
    void SetNewOwnGuild(IGuild? guild);

    /// <summary>At the start of the game, when nobody has just joined.</summary>
    void SetInitialGuild(GuildVO? guild);

    void SetBannerDraft(GuildBanner banner);

    /// <summary>Without a record the player belongs to no fellowship any more.</summary>
    void UpdateGuild(GuildVO? guild);

    void UpdateGuildLevel(int level);

    void LeaveGuild();

    void UpdateMembers(IEnumerable<OtherPlayerVO> players);

    void ChangeMemberRole(int memberId, GuildRole role);

    void ResetBannerDraft();

    void AddMembershipRequest(GuildMembershipRequestVO? request);

    void AddUserMembershipRequest(GuildMembershipRequestVO? request);

    void RemoveMembershipRequest(int requestId);

    void RemoveUserMembershipRequest(int requestId);

    void RemoveMember(int memberId);

    void SetSuggestedPlayers(IEnumerable<PlayerRankingVO> players);

    void RemoveSuggestedPlayer(int playerId);

    void SetUserMembershipRequests(IEnumerable<GuildMembershipRequestVO?> requests);
}
