namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's own fellowship.</summary>
[Unbuilt]
public interface IOwnGuildDataProvider
{
    bool IsInGuild { get; }

    bool HasPermission(GuildPermission permission);
}
