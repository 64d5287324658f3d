using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Requirements;

/// <summary>Tells how many buildings of each kind a city may contain.</summary>
public interface ICityEntityCapsModel
{
    /// <summary>0 if there is no limit.</summary>
    int GetCapForCityEntityConfig(ICityEntityConfig config);

    bool HasMaximumAmountOfBuildings(ICityEntityConfig config);
}

public interface ICityEntityCapsModelSetters
{
    /// <param name="caps">The greatest allowed number of each building. The keys are the buildings' base names.</param>
    void SetCityEntityCaps(IReadOnlyDictionary<string, int> caps);
}

public sealed class CityEntityConfigCapsModel : InvalidatableModel, ICityEntityCapsModel, ICityEntityCapsModelSetters
{
    private IReadOnlyDictionary<string, int>? buildingCaps;

    public void SetCityEntityCaps(IReadOnlyDictionary<string, int> caps) => buildingCaps = caps;

    public int GetCapForCityEntityConfig(ICityEntityConfig config) =>
        buildingCaps?.GetValueOrDefault(config.BaseEntityName ?? "") ?? 0;

    public bool HasMaximumAmountOfBuildings(ICityEntityConfig config) => GetCapForCityEntityConfig(config) > 0;

    public override void Invalidate() => buildingCaps = null;
}
