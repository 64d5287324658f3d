namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's own fellowship.</summary>
public interface IOwnGuildDataProvider
{
    bool IsInGuild { get; }

    bool HasPermission(GuildPermission permission);
}
