namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's own fellowship.</summary>
public interface IOwnGuildDataProvider : IOwnGuildModel
{
    bool IsInGuild { get; }

    bool IsOwnGuild(int guildId);

    /// <summary>A fellow's outside a fellowship too.</summary>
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
