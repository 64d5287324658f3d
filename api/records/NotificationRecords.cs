/*
 * Describes the notifications a player gets, such as help from others, accepted trades or finished
 * research. The kinds derive from AbstractNotificationVO, which has the other player, the read
 * flag and the timestamp, and they add just what they need. Its visit_state opens a second small
 * hierarchy about visits and help. NotificationFilterGroupVO stands outside both and gathers type
 * strings under a name and an icon.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Declares no values. Of its subclasses, NeighborlyHelpBackVO alone adds some; the others say what
/// they mean by their type.
/// </summary>
public class AbstractNotificationStateVO : AbstractVO;

public sealed class NeighborlyHelpBackVO : AbstractNotificationStateVO { public int countDown; public bool countDownBoosted; }

public sealed class NeighborlyHelpVO : AbstractNotificationStateVO;

public sealed class NotificationVisitVO : AbstractNotificationStateVO;

public class AbstractNotificationVO : AbstractVO
{
    public int id;
    public OtherPlayerVO other_player;
    public string type;
    public bool is_read;
    public AbstractNotificationStateVO visit_state;
    public int timestamp;
}

public sealed class AncientWonderResearchContributedNotificationVO : AbstractNotificationVO
{
    public int entityId;
    public string entityName;
    public int knowledgePoints;
}

public sealed class AncientWonderResearchFinishedNotificationVO : AbstractNotificationVO
{
    public int entityId;
    public string entityName;
}

public sealed class BattleNotificationVO : AbstractNotificationVO { public string status; }

/// <summary>
/// Adds no fields, so the inherited type string or the runtime type has to say what happened.
/// </summary>
public sealed class CauldronStateChangeNotificationVO : AbstractNotificationVO;

public sealed class EntityLevelUpNotificationVO : AbstractNotificationVO
{
    public int city_map_entity_id;
    public string cityentity_id;
    public int level;
}

public sealed class GuildNotificationVO : AbstractNotificationVO { public string guild_name; }

public sealed class NeighborlyHelpNotificationVO : AbstractNotificationVO
{
    /// <summary>
    /// Here entityId is a string, while the Ancient Wonder notifications declare an int of the same
    /// name; code that handles both must not mix them.
    /// </summary>
    public string interaction_type, entityId, entityName, entityType;
}

public sealed class RewardCollectedNotificationVO : AbstractNotificationVO { public RewardVO reward; public int daysLeft; }

public sealed class SeasonPassNotificationVO : AbstractNotificationVO;

public sealed class StageRewardCollectedNotificationVO : AbstractNotificationVO;

public sealed class TournamentNotificationVO : AbstractNotificationVO;

public sealed class TradeAcceptedNotificationVO : AbstractNotificationVO { public CityGoodVO offer, need; }

public sealed class TradedWithMerchantNotificationVO : AbstractNotificationVO;

public sealed class NotificationFilterGroupVO : AbstractVO
{
    public string name, icon, description;
    public List<string> requirements, types;
}
