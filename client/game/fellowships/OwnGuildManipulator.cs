/*
 * Makes the changes to the player's fellowship, membership requests, suggestions and banner draft,
 * and fires the matching signals. New fellowship data goes through SetGuild, which stores it,
 * decides whether the banner draft follows, and fires OwnGuildChangedSignal; SetNewOwnGuild then
 * adds UserJoinedGuildSignal if the id is new. Smaller changes alter the stored objects and lists
 * in place and fire narrower signals, mostly only if something really changed. State is written
 * before its signal fires, so listeners can read the new values from the model.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Changes the data of the player's fellowship, and fires signals.</summary>
public interface IOwnGuildManipulator
{
    /// <summary>
    /// Ignores null, unlike UpdateGuild and SetInitialGuild, which treat it as the end of the
    /// membership.
    /// </summary>
    void SetNewOwnGuild(IGuild? guild);

    /// <summary>Sets the fellowship at the start of the game, without firing <see cref="UserJoinedGuildSignal"/>.</summary>
    void SetInitialGuild(GuildVO? guild);

    void SetBannerDraft(GuildBanner banner);

    /// <summary>Updates the data of the fellowship. Null means that the player no longer has a fellowship.</summary>
    void UpdateGuild(GuildVO? guild);

    void UpdateGuildLevel(int level);

    void LeaveGuild();

    void UpdateMembers(IEnumerable<OtherPlayerVO> players);

    void ChangeMemberRole(int memberId, GuildRole role);

    /// <summary>
    /// Puts the fellowship's current banner back as the draft. Without a fellowship the draft
    /// stays.
    /// </summary>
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

/// <summary>
/// Reads through the model and writes through the setters. Both must lead to the same stored state,
/// because SetGuild and the Guild property expect to see a write at once.
/// </summary>
public sealed class OwnGuildManipulator(
    IOwnGuildModel model, IOwnGuildModelSetters setters, OwnGuildChangedSignal.Trigger guildChanged,
    UserJoinedGuildSignal.Trigger joined, GuildMemberUpdatedSignal.Trigger memberUpdated,
    GuildMemberRemovedSignal.Trigger memberRemoved, SuggestedPlayersUpdatedSignal.Trigger suggestionsUpdated,
    MembershipRequestsUpdatedSignal.Trigger requestsUpdated, UserMembershipRequestsUpdatedSignal.Trigger userRequestsUpdated,
    GuildBannerDraftUpdatedSignal.Trigger draftUpdated) : IOwnGuildManipulator
{
    /// <summary>
    /// Read from the model on each use, so its value changes as soon as setters.SetGuild has run.
    /// </summary>
    private IGuild? Guild => model.GetUsersGuild();

    public void SetNewOwnGuild(IGuild? guild)
    {
        if (guild is null)
            return;
        // Must be worked out before SetGuild, after which both ids are equal. Going from no
        // fellowship to id 7 gives null != 7, so the joined signal fires; an update from 7 to 7
        // does not fire it.
        var isNew = Guild?.Id != guild.Id;
        SetGuild(guild);
        // Comes after SetGuild, so the new fellowship is already stored when UserJoinedGuildSignal
        // fires.
        if (isNew)
            joined.Fire();
    }

    public void SetInitialGuild(GuildVO? guild)
    {
        // Calls SetGuild directly and so passes by the id comparison. With SetNewOwnGuild each
        // login of a member would count as joining.
        if (guild is null)
            LeaveGuild();
        else
            SetGuild(new Guild(guild));
    }

    public void SetBannerDraft(GuildBanner banner)
    {
        setters.SetBannerDraft(banner);
        draftUpdated.Fire(banner);
    }

    public void UpdateGuild(GuildVO? guild)
    {
        if (guild is null)
            LeaveGuild();
        else
            SetNewOwnGuild(new Guild(guild));
    }

    public void UpdateGuildLevel(int level)
    {
        if (Guild is not { } guild)
            return;
        guild.UpdateGuildLevel(level);
        guildChanged.Fire();
    }

    public void LeaveGuild()
    {
        setters.SetGuild(null);
        // The old draft may show the banner of the fellowship just left, so a random one takes its
        // place for a fellowship to be founded.
        setters.SetBannerDraft(GuildBanner.GetRandomBanner());
        guildChanged.Fire();
    }

    public void UpdateMembers(IEnumerable<OtherPlayerVO> players)
    {
        foreach (var player in players)
        {
            // Players outside the fellowship are skipped. Without a fellowship FindMember returns
            // null for each id, so nothing changes and no signal fires.
            if (FindMember(player.player_id) is not { } member)
                continue;
            member.SetNeighbourlyHelpCooldown(player.next_interaction_in);
            memberUpdated.Fire(member);
        }
    }

    public void ChangeMemberRole(int memberId, GuildRole role)
    {
        if (FindMember(memberId) is not { } member)
            return;
        member.Role = role;
        memberUpdated.Fire(member);
    }

    public void ResetBannerDraft()
    {
        if (Guild is { } guild)
            setters.SetBannerDraft(guild.Banner);
    }

    public void AddMembershipRequest(GuildMembershipRequestVO? request)
    {
        // The list belongs to the fellowship object, so there is nowhere to add a request without
        // one. Null or a known id makes Add return false, and no signal fires.
        if (Guild is { } guild && Add(guild.MembershipRequests, request))
            requestsUpdated.Fire();
    }

    public void AddUserMembershipRequest(GuildMembershipRequestVO? request)
    {
        if (Add(setters.UserMembershipRequests, request))
            userRequestsUpdated.Fire();
    }

    public void RemoveMembershipRequest(int requestId)
    {
        // Without a fellowship the left side is null, and null > 0 is false, so no signal fires.
        // The same holds in RemoveMember.
        if (Guild?.MembershipRequests.RemoveAll(request => request.Id == requestId) > 0)
            requestsUpdated.Fire();
    }

    public void RemoveUserMembershipRequest(int requestId)
    {
        if (setters.UserMembershipRequests.RemoveAll(request => request.Id == requestId) > 0)
            userRequestsUpdated.Fire();
    }

    /// <summary>
    /// Fires only GuildMemberRemovedSignal and not OwnGuildChangedSignal, so a listener that shows
    /// the member list needs both.
    /// </summary>
    public void RemoveMember(int memberId)
    {
        if (Guild?.Members.RemoveAll(member => member.Id == memberId) > 0)
            memberRemoved.Fire(memberId);
    }

    public void SetSuggestedPlayers(IEnumerable<PlayerRankingVO> players)
    {
        setters.SuggestedPlayers.Clear();
        setters.SuggestedPlayers.AddRange(players.Select(player => new PlayerRanking(player)));
        // Passes the stored list itself. A receiver that keeps it will see later changes to its
        // content.
        suggestionsUpdated.Fire(setters.SuggestedPlayers);
    }

    public void RemoveSuggestedPlayer(int playerId)
    {
        if (setters.SuggestedPlayers.RemoveAll(each => each.Player.Id == playerId) > 0)
            suggestionsUpdated.Fire(setters.SuggestedPlayers);
    }

    /// <summary>
    /// Replaces the whole list. Null records and repeated ids are dropped by Add, the first of a
    /// repeated id being kept. The signal fires once at the end, even for an empty result, since
    /// the old entries are gone.
    /// </summary>
    public void SetUserMembershipRequests(IEnumerable<GuildMembershipRequestVO?> requests)
    {
        setters.UserMembershipRequests.Clear();
        foreach (var request in requests)
            Add(setters.UserMembershipRequests, request);
        userRequestsUpdated.Fire();
    }

    /// <summary>
    /// Returns true only if the list grew, which callers use to decide on the signal. Ids stay
    /// unique within a list, so a request that the server reports twice appears once.
    /// </summary>
    private static bool Add(List<GuildMembershipRequest> list, GuildMembershipRequestVO? request)
    {
        if (request is null || list.Exists(known => known.Id == request.id))
            return false;
        list.Add(new GuildMembershipRequest(request));
        return true;
    }

    private IGuildMember? FindMember(int id) => Guild?.Members.Find(member => member.Id == id);

    private void SetGuild(IGuild guild)
    {
        // An update of the fellowship must not overwrite a banner that the player is still editing.
        var isDraftUntouched = Guild is null || model.GetBannerDraft() == Guild.Banner;
        // Has to follow the comparison above, which needs the old fellowship's banner. Without an
        // old fellowship the draft is replaced in any case.
        setters.SetGuild(guild);
        if (isDraftUntouched)
            setters.SetBannerDraft(guild.Banner);
        guildChanged.Fire();
    }
}
