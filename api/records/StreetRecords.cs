/*
 * Describes street types as data. A StreetTypeVO points to its connection strategy by id and owns
 * its inhabitants, and an inhabitant owns a list of conditions. The kind of a condition shows in
 * its runtime class, so a reader has to test for the subclass before it can use the values.
 */
#nullable disable

namespace Tessary.Api.Records;

/// <summary>
/// Not abstract in spite of its name and without members of its own, so a plain instance tells a
/// reader nothing about what to check.
/// </summary>
public class AbstractStreetInhabitantConditionVO : AbstractVO;

public sealed class StreetInhabitantBuildingConditionVO : AbstractStreetInhabitantConditionVO { public string baseName; }

public sealed class StreetInhabitantRaceConditionVO : AbstractStreetInhabitantConditionVO { public string id; }

public sealed class StreetInhabitantTechtreeConditionVO : AbstractStreetInhabitantConditionVO { public int min, max; }

public sealed class ConnectionStrategyVO : AbstractVO
{
    public string id;
    public List<string> targets, connectors;
    public string type, disconnectedTooltip, connectionDescription, buildmenuTooltip;
}

public sealed class StreetInhabitantVO : AbstractVO
{
    public string assetId;
    public bool unique;
    public int maxOffset;
    public List<AbstractStreetInhabitantConditionVO> conditions;
}

/// <summary>
/// The strategy is a string key, not an object, so it has to be looked up among the
/// ConnectionStrategyVO objects by their id.
/// </summary>
public sealed class StreetTypeVO : AbstractVO { public string connectionStrategyId; public List<StreetInhabitantVO> inhabitants; }
