/*
 * Holds the state of the player's fellowship in memory: the fellowship, the banner draft, the
 * suggested players and the player's membership requests. IOwnGuildModel is the side for reading
 * and IOwnGuildModelSetters the side for writing, both implemented by OwnGuildModel. The model
 * fires no signals, so whoever writes to it must announce the change.
 */
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

public interface IOwnGuildModel
{
    /// <summary>Returns null if the player has no fellowship.</summary>
    IGuild? GetUsersGuild();

    IReadOnlyList<PlayerRanking> GetSuggestedPlayers();

    /// <summary>The player's own applications, and the invitations to the player.</summary>
    IReadOnlyList<GuildMembershipRequest> GetUserMembershipRequests();

    bool HasSuggestedPlayers();

    /// <summary>The banner that the player is designing, either for the current fellowship or for a new one.</summary>
    GuildBanner GetBannerDraft();
}

public interface IOwnGuildModelSetters
{
    List<PlayerRanking> SuggestedPlayers { get; }

    List<GuildMembershipRequest> UserMembershipRequests { get; }

    void SetGuild(IGuild? guild);

    void SetBannerDraft(GuildBanner banner);
}

public sealed class OwnGuildModel : InvalidatableModel, IOwnGuildModel, IOwnGuildModelSetters
{
    /// <summary>
    /// A fellowship with 24 members has one place left; OwnGuildDataProvider treats 25 or more as
    /// full.
    /// </summary>
    public const int MAX_GUILD_MEMBER = 25;

    private IGuild? ownGuild;
    private GuildBanner? bannerDraft;

    public List<PlayerRanking> SuggestedPlayers { get; } = [];

    public List<GuildMembershipRequest> UserMembershipRequests { get; } = [];

    public IGuild? GetUsersGuild() => ownGuild;

    /// <summary>
    /// Gives out the stored list as a read-only view and not a snapshot, so its content follows
    /// later changes.
    /// </summary>
    public IReadOnlyList<PlayerRanking> GetSuggestedPlayers() => SuggestedPlayers;

    public IReadOnlyList<GuildMembershipRequest> GetUserMembershipRequests() => UserMembershipRequests;

    public bool HasSuggestedPlayers() => SuggestedPlayers.Count > 0;

    /// <summary>
    /// Stores the random banner on first use, so repeated calls return the same draft until
    /// SetBannerDraft replaces it.
    /// </summary>
    public GuildBanner GetBannerDraft() => bannerDraft ??= GuildBanner.GetRandomBanner();

    public void SetGuild(IGuild? guild) => ownGuild = guild;

    public void SetBannerDraft(GuildBanner banner) => bannerDraft = banner;

    public override void Invalidate()
    {
        ownGuild = null;
        // Emptied in place, because the property has no setter and others may hold the list.
        SuggestedPlayers.Clear();
        UserMembershipRequests.Clear();
    }
}
