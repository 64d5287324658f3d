/*
 * Data holders for a city: its unlocked areas, the buildings on them, and the requests to build or
 * move. Each building has an AbstractStateVO whose runtime type says what it is doing, so readers
 * switch on the type and not on a field. Several states add no fields and differ by class name
 * alone.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>What a building is doing, and the number of seconds until it has finished.</summary>
public class AbstractStateVO : AbstractVO { public int next_state_transition_in; }

/// <summary>
/// Shared by the running and the finished state, so code that only needs the product can test for
/// this one type.
/// </summary>
public class AbstractProductionVO : AbstractStateVO
{
    public CityEntityProductVO current_product;
    public CityResourceVO resources;
}

public sealed class ProducingVO : AbstractProductionVO;

public sealed class ProductionFinishedVO : AbstractProductionVO;

public sealed class ConstructionVO : AbstractStateVO;

public class IdleVO : AbstractStateVO;

/// <summary>
/// Also an IdleVO, so a switch must test WaitingVO before IdleVO, or the idle case catches both and
/// the resources go unread.
/// </summary>
public sealed class WaitingVO : IdleVO { public CityResourceVO resources; }

/// <summary>The state of a building that is not connected to a street. Contains the interrupted state.</summary>
public sealed class UnconnectedVO : AbstractStateVO { public AbstractStateVO paused_state; }

public sealed class UpgradingVO : AbstractStateVO;

public sealed class CityGridSizeVO : AbstractVO { public int width, height; }

/// <summary>A building that stands in a city.</summary>
public sealed class CityMapEntityVO : AbstractVO
{
    /// <summary>
    /// Text id of the configuration, as opposed to the int id on the next line, which identifies
    /// the placed building.
    /// </summary>
    public string cityentity_id;
    public int id, level, stage, player_id;
    public AbstractStateVO state;
    public string type;
    public int x, y;
    public bool connected, unpacked;
    public int connectionCount;
}

public sealed class CityMapUnlockedAreaVO : AbstractVO { public int x, y, width, length; }

public class CityMapVO : AbstractVO { public List<CityMapUnlockedAreaVO> unlocked_areas; public List<CityMapEntityVO> entities; }

public sealed class CityPopulationVO : AbstractVO { public int currentPopulation, currentPopulationDemand; }

public sealed class CityUserDataVO : AbstractVO
{
    public int player_id;
    public string city_name, user_name, race, profile_text, portrait_id;
    public int rank;
    public GuildInfoVO guild_info;
    public TechnologySectionVO technologySection;
}

public sealed class ConstructionRequestVO : AbstractVO { public string cityEntityId; public int x, y, cityMapEntityId; }

public sealed class MoveBuildingRequestVO : AbstractVO { public int buildingId, newX, newY; }
