using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

public interface IOwnGuildModel
{
    /// <summary>None while the player belongs to no fellowship.</summary>
    IGuild? GetUsersGuild();

    IReadOnlyList<PlayerRanking> GetSuggestedPlayers();

    /// <summary>The player's own applications, and the invitations to the player.</summary>
    IReadOnlyList<GuildMembershipRequest> GetUserMembershipRequests();

    bool HasSuggestedPlayers();

    /// <summary>The banner being made, for the player's fellowship or for one to found.</summary>
    GuildBanner GetBannerDraft();
}
