namespace Tessary.Client.Game.Buildings.Requirements;

public sealed class CityEntityConfigCapsModel : InvalidatableModel, ICityEntityCapsModel, ICityEntityCapsModelSetters
{
    private IReadOnlyDictionary<string, int>? buildingCaps;

    public void SetCityEntityCaps(IReadOnlyDictionary<string, int> caps) => buildingCaps = caps;

    public int GetCapForCityEntityConfig(ICityEntityConfig config) =>
        buildingCaps?.GetValueOrDefault(config.BaseEntityName ?? "") ?? 0;

    public bool HasMaximumAmountOfBuildings(ICityEntityConfig config) => GetCapForCityEntityConfig(config) > 0;

    public override void Invalidate() => buildingCaps = null;
}
