/*
 * Describes goods and amounts of resources. GoodConfigurationVO holds the fixed traits of a good,
 * while CityGoodVO and CityResourceVO hold quantities.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class BasicValuesVO : AbstractVO { public string id; public double value; }

/// <summary>
/// Carries a single good, as for one side of a trade, where CityResourceVO can carry many.
/// </summary>
public sealed class CityGoodVO : AbstractVO { public string good_id; public int value; }

/// <summary>Amounts of resources: a price, a revenue, a stock or a capacity.</summary>
public sealed class CityResourceVO : AbstractVO
{
    /// <summary>
    /// Both maps stay null until assigned, and their indexers throw on a missing key, so check for
    /// null and use TryGetValue.
    /// </summary>
    public Dictionary<string, int> resources, bundles;
    public StrategyPointsVO strategy_points;
}

public sealed class GoodConfigurationVO : AbstractVO
{
    public string id, type, name, description;
    public double ratio, ratio2;
    public int chain, quality;
    public bool tradeable, limitStorage;
    public string productionLabel;
}

public sealed class RaceSpecificResourceVO : AbstractVO { public string resourceId, template, race; }

public sealed class ResourceSetVO : AbstractVO { public string id, name; public List<string> resourceIds; }

public sealed class StrategyPointsVO : AbstractVO { public int baseSP, maxSP, currentSP, nextSpIn, producingTime; }
