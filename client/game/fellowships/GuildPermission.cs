namespace Tessary.Client.Game.Fellowships;

/// <summary>What a rank in a fellowship may do.</summary>
public enum GuildPermission
{
    ACCEPT_APPLICATIONS = 1,
}
