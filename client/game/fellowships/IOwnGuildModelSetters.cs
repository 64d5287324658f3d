/*
 * Declares write access to the player's fellowship and banner draft, and exposes two lists that
 * callers change in place.
 */
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

public interface IOwnGuildModelSetters
{
    List<PlayerRanking> SuggestedPlayers { get; }

    List<GuildMembershipRequest> UserMembershipRequests { get; }

    void SetGuild(IGuild? guild);

    void SetBannerDraft(GuildBanner banner);
}
