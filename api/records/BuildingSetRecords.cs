/*
 * Data holders for building sets with their bonuses and layout, and for the stages of a building.
 * Both trees start from a baseName or set id and go down through lists: set, building, bonus, and
 * configuration, stage, then provisions and products.
 */
#nullable disable

namespace Tessary.Api.Records;

public sealed class BuildingSetVO : AbstractVO { public string id, name; public List<SetBuildingVO> buildings; }

/// <summary>
/// Has both an int value and a double factor. One that is absent reads as 0, which looks the same
/// as a 0 that was sent.
/// </summary>
public sealed class SetBonusVO : AbstractVO
{
    public int adjacencyCount;
    public string type;
    public double factor;
    public int value;
}

public sealed class SetBuildingVO : AbstractVO { public string baseName; public List<SetBonusVO> bonuses; }

public sealed class SetOverviewNodeVO : AbstractVO { public string baseName; public int x, y; }

public sealed class SetOverviewVO : AbstractVO { public string setId; public List<SetOverviewNodeVO> nodes; }

public sealed class StageConfigurationVO : AbstractVO
{
    public string baseName;
    public CityResourceVO costs;
    public List<StageVO> stages;
}

public sealed class StageProductVO : AbstractVO
{
    public int index;
    public string goodId;
    public int value;
    public double factor;
}

public sealed class StageProvisionVO : AbstractVO { public string name; public double value; }

public sealed class StageVO : AbstractVO
{
    public int id;
    public List<StageProvisionVO> provisions;
    public List<StageProductVO> products;
}
