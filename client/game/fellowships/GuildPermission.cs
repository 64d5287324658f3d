namespace Tessary.Client.Game.Fellowships;

/// <summary>The rights that a role in a fellowship can have.</summary>
public enum GuildPermission
{
    INVITE_PLAYERS,
    ACCEPT_APPLICATIONS,
    CHANGE_MEMBER_STATUS,
    CHANGE_ARCHMAGE_STATUS,
    EXPEL_MEMBERS,
    CHANGE_GUILD_INFORMATION,
    DISBAND_GUILD,
    CHANGE_OWN_ROLE,
    OPEN_MPE_CHEST,
    UPGRADE_PERK,
    RESET_PERKS,
    SPEND_ARCHIVE_POINTS,
}
