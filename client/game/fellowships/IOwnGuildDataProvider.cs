namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's own fellowship.</summary>
[Unbuilt]
public interface IOwnGuildDataProvider
{
    bool IsInGuild { get; }

    /// <summary>The fellow with that id, if there is one.</summary>
    IGuildMember? GetGuildMember(int playerId);

    bool HasPermission(GuildPermission permission);
}
