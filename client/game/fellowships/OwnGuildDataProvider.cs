using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.Social.Rankings;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's own fellowship.</summary>
public interface IOwnGuildDataProvider : IOwnGuildModel
{
    bool IsInGuild { get; }

    bool IsOwnGuild(int guildId);

    /// <summary>Returns <see cref="GuildRole.Fellow"/> if the player has no fellowship.</summary>
    GuildRole GetOwnRole();

    bool HasPermission(GuildPermission permission);

    /// <summary>Whether the player may invite others and the fellowship has room for new members.</summary>
    bool CanInvite();

    /// <summary>Whether the player can join the given fellowship or apply to it.</summary>
    bool CanEnter(IGuild guild);

    IReadOnlyList<IGuildMember> GetGuildMembers();

    /// <summary>Returns the member with this player id, or null.</summary>
    IGuildMember? GetGuildMember(int playerId);

    /// <summary>Returns the member with this name, or null. Upper and lower case count as equal.</summary>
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
