using System.Text.RegularExpressions;
using Tessary.Api.Records;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Sets;

/// <summary>Buildings that produce more when they stand side by side.</summary>
public interface IBuildingSet
{
    string Id { get; }

    string Name { get; }

    bool IsBuildingPartOfSet(ICityEntityConfig config);

    ISetBuilding? GetSetBuilding(ICityEntityConfig config);

    /// <summary>The bonuses, sorted by how many other buildings of the set must stand next to the building.</summary>
    IReadOnlyList<ISetBonus>? GetSetBonuses(ICityEntityConfig config);

    /// <summary>Returns what each bonus of the set would give the building.</summary>
    IReadOnlyList<Resource>? GetCalculatedSetBonuses(ICityEntityConfig config);

    /// <summary>Returns the bonuses that the building gets now, because other buildings of the set stand next to it.</summary>
    IReadOnlyList<Resource> GetUnlockedSetBonuses(ICityEntity entity);
}

public sealed partial class BuildingSet(BuildingSetVO vo) : IBuildingSet
{
    private readonly List<SetBuilding> setBuildings = vo.buildings.ConvertAll(building => new SetBuilding(building));

    [GeneratedRegex(@"\d+$")]
    private static partial Regex RemoveLevelRegex { get; }

    public string Id => vo.id;

    public string Name => vo.name;

    public bool IsBuildingPartOfSet(ICityEntityConfig config) => GetSetBuilding(config) is not null;

    /// <summary>Finds the building by its name, with or without the number at the end of the name.</summary>
    public ISetBuilding? GetSetBuilding(ICityEntityConfig config)
    {
        if (string.IsNullOrEmpty(config.BaseEntityName))
            return null;
        var plainName = RemoveLevelRegex.Replace(config.BaseEntityName, "");
        return setBuildings.Find(building => building.BaseName == config.BaseEntityName || building.BaseName == plainName);
    }

    public IReadOnlyList<ISetBonus>? GetSetBonuses(ICityEntityConfig config) => GetSetBuilding(config)?.GetBonuses();

    public IReadOnlyList<Resource>? GetCalculatedSetBonuses(ICityEntityConfig config) =>
        GetSetBuilding(config) is { } building && config.Production.ReferenceProduct?.Revenue.FirstOrDefault() is { } revenue
            ? building.GetBonusesByBaseProduction(revenue)
            : null;

    public IReadOnlyList<Resource> GetUnlockedSetBonuses(ICityEntity entity) =>
        GetSetBuilding(entity.CityEntityConfig) is { } building && entity.GetRevenueResource() is { } revenue
            ? [.. building.GetBonusesByBaseProduction(revenue).Take(entity.AdjacencyCount)]
            : [];
}
