/*
 * Carries the data of a guild: its members, membership requests, perks, trophies and rankings, and
 * the help that players give to each other's buildings. GuildVO is the root and holds memberships,
 * applications, invitations and trophies as lists. State is kept apart from description: PerkVO
 * and TrophyVO carry ids and current numbers, while the names and texts sit in PerkConfigVO and
 * TrophyConfigVO.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class GuildEventRankingVO : RankingVO
{
    public GuildExtendedInfoVO guildInfo;
    public List<RewardVO> rewards;
    public int guildRank;
}

/// <summary>
/// Is a player record itself, whereas GuildMembershipVO keeps the player in a field. The two cannot
/// stand in for one another, and GuildVO.members takes the latter.
/// </summary>
public sealed class GuildMemberVO : BasePlayerVO
{
    public int nhCoolDown, nhBackCountDown;
    public bool nhBackCountDownBoosted, online;
}

public class GuildMembershipRequestVO : AbstractVO
{
    public int id;
    public BasePlayerVO player;
    public GuildExtendedInfoVO guild_info;
    public int created_at;
}

/// <summary>
/// Both flags start as false, so an application can carry neither. Don't read a false isAccepted as
/// a rejection.
/// </summary>
public sealed class GuildApplicationVO : GuildMembershipRequestVO { public bool rejected, isAccepted; }

/// <summary>
/// Comes with the inherited player field as well, so an invitation can name two people;
/// invited_player is the one who was asked to join.
/// </summary>
public sealed class GuildInvitationVO : GuildMembershipRequestVO { public BasePlayerVO invited_player; }

public sealed class GuildMembershipVO : AbstractVO
{
    public int role_id, rank, score;
    public BasePlayerVO player;
    public int joined_at;
    public bool hasAncientWonder;
}

public sealed class GuildProgressionVO : AbstractVO { public int guildXP, resetPrice, guildLevel; public List<PerkVO> perks; }

public sealed class GuildRankingVO : RankingVO
{
    public GuildExtendedInfoVO guild_info;
    public int member_count;
    public string member_acquisition_type;
}

public sealed class GuildVO : AbstractVO
{
    public int id;
    public string name, description;
    public GuildBannerVO banner;
    public List<GuildMembershipVO> members;
    public bool invitation_allowed, application_allowed;
    public string member_acquisition_type;
    public int created_at;
    public List<GuildApplicationVO> applications;
    public List<GuildInvitationVO> invitations;
    public int rank, points, fellowship_rank, fellowship_points;
    public List<TrophyVO> trophies;
    public int level;
}

public sealed class NeighborlyHelperVO : AbstractVO { public string helperName, avatarId; public int cityEntityId; }

public sealed class NeighbourlyHelpBuildingVO : AbstractVO
{
    public string entityConfigId;
    public int entityId;
    public string type;
    public int stage;
}

public sealed class PerkConfigVO : AbstractVO
{
    public string id;
    public int order;
    public string name, description;
    public int maxLevel;
}

/// <summary>
/// Finds its texts through perkId in a PerkConfigVO, whose maxLevel is the bound to hold level
/// against.
/// </summary>
public sealed class PerkVO : AbstractVO
{
    public string perkId;
    public int level, upgradePrice, rewardAmount, rewardAmountNextLevel;
}

public sealed class PlayerNeighbourlyHelpVO : AbstractVO
{
    public OtherPlayerVO player;
    public CityResourceVO rewards;
    public List<NeighbourlyHelpBuildingVO> buildings;
    public int guildXPReward;
}

public sealed class TrophyConfigVO : AbstractVO { public string id, name, description; public int order, requirement; }

public sealed class TrophyConfigsVO : AbstractVO
{
    public string type;
    public int displayOrder;
    public List<TrophyConfigVO> trophyConfigs;
}

public sealed class TrophyVO : AbstractVO
{
    public string id;
    public int amount;
    public string type;
}
