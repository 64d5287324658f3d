/*
 * Describes players in growing detail, together with their guilds and cities. BasePlayerVO is
 * enough to show a name and an avatar, PlayerVO adds scores and the guild, and OtherPlayerVO adds
 * a place on the world map. OtherPlayerCityVO joins a player with the city map, the effects and
 * the reward for helping there.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>A cell of the world map. Despite the names, <c>r</c> is the column and <c>q</c> is the row.</summary>
public class AbstractProvinceVO : AbstractVO { public int r, q; }

public sealed class ProvinceLocationVO : AbstractProvinceVO;

public class BasePlayerVO : AbstractVO { public int player_id; public string name, avatar, race; }

public class PlayerVO : BasePlayerVO
{
    public int score, rank, next_interaction_in, next_help_back_in;
    public string profile_text, city_name;
    public bool is_active, is_guest;
    public GuildInfoVO guild_info;
}

public sealed class OtherPlayerVO : PlayerVO { public ProvinceLocationVO location; }

public sealed class GuildBannerVO : AbstractVO
{
    public string shapeId;
    /// <summary>
    /// Unsigned because a 32-bit colour can exceed the range of int: 0xFF000000 is 4278190080,
    /// while int ends at 2147483647.
    /// </summary>
    public uint shapeColor;
    public string symbolId;
    public uint symbolColor;
}

public class GuildInfoVO : AbstractVO
{
    public int id;
    public string name;
    public GuildBannerVO banner;
}

public sealed class GuildExtendedInfoVO : GuildInfoVO { public string leaderName; }

public sealed class OtherPlayerCityMapVO : CityMapVO
{
    public List<int> helpBuildings;
    public List<ResearchPhaseVO> ancientWonderResearchPhases;
}

public sealed class OtherPlayerCityVO : AbstractVO
{
    /// <summary>
    /// Typed as PlayerVO, so a location can be read only when the object is in fact an
    /// OtherPlayerVO.
    /// </summary>
    public PlayerVO other_player;
    public string city_name;
    public OtherPlayerCityMapVO city_map;
    public int relation, technologySection;
    public CityResourceVO neighborly_help_reward;
    public List<EffectVO> effects;
}

public sealed class PlayerNameSearchVO : AbstractVO { public string requestedName, playerName; }
