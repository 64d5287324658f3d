using Tessary.Client.Game.Army;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelDataProvider
{
    /// <summary>The encounters of the province that was loaded last, in the server's order.</summary>
    IReadOnlyList<IEncounter> ProvinceEncounters { get; }

    /// <summary>The encounter in the spire that the server has sent last. Null if the server has sent none yet.</summary>
    ISpireEncounter? SpireEncounter { get; }

    IGoodProvince? CurrentProvince { get; }

    bool IsVisitingAProvince { get; }

    bool IsCurrentEncounterPosition(OffsetCoordinate cellPosition);

    /// <summary>Returns the province of the cleared encounter, or null if the map does not contain the province.</summary>
    IGoodProvince? GetProvinceForEncounterResult(UnlockEncounterResult result);

    IReadOnlyList<EncounterConfig>? GetEncountersConfigsByType(string group);

    /// <inheritdoc cref="IEncountersModelGetter.GetHealingCosts"/>
    int GetHealingCosts(IUnitConfig unitConfig);
}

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
