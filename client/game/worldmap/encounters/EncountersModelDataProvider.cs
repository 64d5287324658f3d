using Tessary.Client.Game.Army;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public sealed class EncountersModelDataProvider(IEncountersModelGetter model, IWorldMapDataProvider worldMap)
    : IEncountersModelDataProvider
{
    public IReadOnlyList<IEncounter> ProvinceEncounters => model.CurrentProvinceEncounters;

    public ISpireEncounter? SpireEncounter => model.SpireEncounter;

    public IGoodProvince? CurrentProvince => model.CurrentProvince;

    public bool IsVisitingAProvince => CurrentProvince is not null;

    public bool IsCurrentEncounterPosition(OffsetCoordinate cellPosition) => model.IsCurrentEncounterPosition(cellPosition);

    public IGoodProvince? GetProvinceForEncounterResult(UnlockEncounterResult result) =>
        worldMap.GetProvinceAt(result.ProvincePosition) as GoodProvince;

    public IReadOnlyList<EncounterConfig>? GetEncountersConfigsByType(string group) => model.GetEncountersConfigsByType(group);

    public int GetHealingCosts(IUnitConfig unitConfig) => model.GetHealingCosts(unitConfig.Id);
}
