using static Tessary.Client.Game.Fellowships.GuildPermission;

namespace Tessary.Client.Game.Fellowships;

public sealed class GuildRole
{
    public static readonly GuildRole Fellow = new(
        0, "GUILDS|Fellow",
        "GUILDS|Every Fellowship member can use the Fellowship Chat, trade with other Fellows without a fee, give and receive Neighborly Help and send circular messages to all Fellows.");

    public static readonly GuildRole Ambassador = new(
        1, "GUILDS|Ambassador",
        "GUILDS|On top of normal Fellow rights, an Ambassador can invite players and accept applications.",
        INVITE_PLAYERS, ACCEPT_APPLICATIONS, OPEN_MPE_CHEST);

    public static readonly GuildRole Mage = new(
        2, "GUILDS|Mage",
        "GUILDS|On top of all Ambassador rights, a Mage can expel or change the title of other members (apart from the Archmage) change the Fellowship profile and open or close the Fellowship for invites and applications.",
        [.. Ambassador.permissions, CHANGE_MEMBER_STATUS, EXPEL_MEMBERS, CHANGE_GUILD_INFORMATION, CHANGE_OWN_ROLE, UPGRADE_PERK,
            SPEND_ARCHIVE_POINTS]);

    public static readonly GuildRole ArchMage = new(
        3, "GUILDS|Archmage",
        "GUILDS|On top of all Mage rights, the Archmage can disband the Fellowship. The Archmage can't leave the Fellowship, but can appoint a new Archmage - and become a Mage.",
        [.. Mage.permissions.Except([CHANGE_OWN_ROLE]), CHANGE_ARCHMAGE_STATUS, DISBAND_GUILD, RESET_PERKS]);

    private readonly string nameKey, descriptionKey;
    private readonly GuildPermission[] permissions;

    private GuildRole(int roleId, string nameKey, string descriptionKey, params GuildPermission[] permissions) =>
        (RoleId, this.nameKey, this.descriptionKey, this.permissions) = (roleId, nameKey, descriptionKey, permissions);

    public int RoleId { get; }

    public string Name => this._(nameKey);

    public string Description => this._(descriptionKey);

    /// <summary>Returns the role with this id, or <see cref="Fellow"/> for an unknown id.</summary>
    public static GuildRole GetRoleForId(int id) => id switch { 3 => ArchMage, 2 => Mage, 1 => Ambassador, _ => Fellow };

    public bool HasPermission(GuildPermission permission) => permissions.Contains(permission);
}
