/*
 * Answers which set a building config belongs to. Static data supplies the sets through
 * SetBuildingSets; GetBuildingSet searches them on demand and remembers each hit until Invalidate.
 * The other two queries build on GetBuildingSet, so they share its cache.
 */
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Sets;

public interface ISetBuildingsDataProvider
{
    IBuildingSet? GetBuildingSet(ICityEntityConfig config);

    bool IsSetBuilding(ICityEntityConfig config);

    ISetBuilding? GetSetBuilding(ICityEntityConfig config);
}

public interface ISetBuildingsModelSetter
{
    void SetBuildingSets(List<IBuildingSet> sets);
}

public sealed class SetBuildingsModel : InvalidatableModel, ISetBuildingsModelSetter, ISetBuildingsDataProvider
{
    /// <summary>
    /// Keys are compared by reference, so two config objects with equal content get separate
    /// entries.
    /// </summary>
    private readonly Dictionary<ICityEntityConfig, IBuildingSet?> cityEntityConfigToBuildingSetCache =
        new(ReferenceEqualityComparer.Instance);

    private List<IBuildingSet> buildingSets = [];

    public void SetBuildingSets(List<IBuildingSet> sets) => buildingSets = sets;

    public IBuildingSet? GetBuildingSet(ICityEntityConfig config)
    {
        if (cityEntityConfigToBuildingSetCache.TryGetValue(config, out var known))
            return known;
        // The first matching set wins. A miss is not cached, so a config asked for before the sets
        // are loaded can still be found later.
        if (buildingSets.Find(set => set.IsBuildingPartOfSet(config)) is not { } found)
            return null;
        return cityEntityConfigToBuildingSetCache[config] = found;
    }

    public bool IsSetBuilding(ICityEntityConfig config) => GetBuildingSet(config) is not null;

    public ISetBuilding? GetSetBuilding(ICityEntityConfig config) => GetBuildingSet(config)?.GetSetBuilding(config);

    public override void Invalidate()
    {
        // The list and the cache are emptied together, since cached entries point to sets from the
        // dropped list.
        buildingSets = [];
        cityEntityConfigToBuildingSetCache.Clear();
    }
}
