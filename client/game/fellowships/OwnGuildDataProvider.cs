using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's own fellowship.</summary>
public interface IOwnGuildDataProvider : IOwnGuildModel
{
    bool IsInGuild { get; }

    bool IsOwnGuild(int guildId);

    /// <summary>Players without a fellowship have the role of a fellow.</summary>
    GuildRole GetOwnRole();

    bool HasPermission(GuildPermission permission);

    /// <summary>The player may invite others, and there is room for them.</summary>
    bool CanInvite();

    /// <summary>The player is free to join or apply there, and there is room.</summary>
    bool CanEnter(IGuild guild);

    IReadOnlyList<IGuildMember> GetGuildMembers();

    /// <summary>The fellow with that id, if there is one.</summary>
    IGuildMember? GetGuildMember(int playerId);

    /// <summary>The fellow of that name, in small or capital letters.</summary>
    IGuildMember? GetGuildMember(string name);
}

public sealed class OwnGuildDataProvider(IOwnGuildModel model, IOwnPlayerModelDataProvider ownPlayer) : IOwnGuildDataProvider
{
    public bool IsInGuild => GetUsersGuild() is not null;

    public IGuild? GetUsersGuild() => model.GetUsersGuild();

    public IReadOnlyList<PlayerRanking> GetSuggestedPlayers() => model.GetSuggestedPlayers();

    public IReadOnlyList<GuildMembershipRequest> GetUserMembershipRequests() => model.GetUserMembershipRequests();

    public bool HasSuggestedPlayers() => model.HasSuggestedPlayers();

    public GuildBanner GetBannerDraft() => model.GetBannerDraft();

    public bool IsOwnGuild(int guildId) => GetUsersGuild()?.Id == guildId;

    public GuildRole GetOwnRole() => GetGuildMember(ownPlayer.Id)?.Role ?? GuildRole.Fellow;

    public bool HasPermission(GuildPermission permission) => GetOwnRole().HasPermission(permission);

    public bool CanInvite() =>
        HasPermission(GuildPermission.INVITE_PLAYERS) && GetUsersGuild() is { IsInvitationAllowed: true } && !IsOwnGuildFull();

    public bool CanEnter(IGuild guild) =>
        !IsInGuild && guild.Members.Count < OwnGuildModel.MAX_GUILD_MEMBER && guild.GuildAcquisition != GuildAcquisition.Closed;

    public bool IsOwnGuildFull() => GetGuildMembers().Count >= OwnGuildModel.MAX_GUILD_MEMBER;

    public IReadOnlyList<IGuildMember> GetGuildMembers() => GetUsersGuild()?.Members ?? [];

    public IGuildMember? GetGuildMember(int playerId) => GetGuildMembers().FirstOrDefault(member => member.Id == playerId);

    public IGuildMember? GetGuildMember(string name) => GetGuildMembers()
        .FirstOrDefault(member => string.Equals(member.Name, name, StringComparison.InvariantCultureIgnoreCase));
}
