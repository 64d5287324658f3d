/*
 * Applies server data and local state changes to the encounters model and fires the signals that
 * announce them. Writes go through the setter interface; reads, including the search for an
 * encounter to change, go through the data provider. An encounter is addressed by its cell and its
 * position in the loaded list, and the cell check keeps a response for another province from
 * altering that list. Configurations must be added before SetProvinceEncounters, which looks them
 * up while it creates the encounters.
 */
using Tessary.Api.Records;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface IEncountersModelManipulator
{
    void AddEncountersConfigs(List<EncounterConfigVO> vos);

    void SetCurrentProvince(IGoodProvince province);

    void ClearCurrentProvince();

    /// <summary>Does nothing if the encounters on this cell are not loaded. Fires no signal.</summary>
    void SolveEncounter(OffsetCoordinate cellPosition, int encounterPosition);

    /// <summary>
    /// Fires EncounterWaitingForResponseChangedSignal, unless the encounter is null or cannot be
    /// changed.
    /// </summary>
    void SetEncounterIsWaitingForResponse(IEncounter? encounter, bool isWaiting);

    /// <summary>Does nothing if the encounters on this cell are not loaded.</summary>
    void SetEncounterIsWaitingForResponse(OffsetCoordinate cellPosition, int encounterPosition, bool isWaiting);

    void SetProvinceEncounters(ProvinceEncountersVO vo, OffsetCoordinate cellPosition);

    void SetSpireEncounterData(SpireEncounterVO vo);

    /// <summary>Updates the encounters' prices in diamonds, and the number of cleared encounters.</summary>
    void UpdateEncounterPremiumCost(UnlockEncounterResult result);

    /// <summary>Recalculates the diamonds that replace missing goods, after the player's stock has changed.</summary>
    void RenewPremiumCosts();

    void UpdateHealingCost(UnitPremiumCostVO cost);
}

public sealed class EncountersModelManipulator(
    IEncountersModelSetters model,
    IEncountersModelDataProvider encounters,
    IDefaultRewardVOConverter rewards,
    IUnitConfigDataProvider units,
    IGoodsPremiumCostCalculator premiumCosts,
    ProvinceEncounterUpdatedSignal.Trigger provinceEncounterUpdated,
    SpireEncounterUpdatedSignal.Trigger spireEncounterUpdated,
    HealingCostsUpdatedSignal.Trigger healingCostsUpdated,
    EncounterWaitingForResponseChangedSignal.Trigger waitingChanged) : IEncountersModelManipulator
{
    private readonly UnitSquadVOConverter squads = new(units);

    public void AddEncountersConfigs(List<EncounterConfigVO> vos) =>
        vos.ForEach(vo => model.AddEncounterConfig(new EncounterConfig(vo)));

    public void SetCurrentProvince(IGoodProvince province) => model.SetCurrentProvince(province);

    public void ClearCurrentProvince() => model.SetCurrentProvince(null);

    public void SolveEncounter(OffsetCoordinate cellPosition, int encounterPosition) =>
        EncounterAt(cellPosition, encounterPosition)?.Solve();

    public void SetEncounterIsWaitingForResponse(IEncounter? encounter, bool isWaiting)
    {
        if (encounter is not IEncounterSetter setter)
            return;
        setter.SetIsWaitingForResponse(isWaiting);
        waitingChanged.Fire();
    }

    public void SetEncounterIsWaitingForResponse(OffsetCoordinate cellPosition, int encounterPosition, bool isWaiting) =>
        SetEncounterIsWaitingForResponse(EncounterAt(cellPosition, encounterPosition), isWaiting);

    public void SetProvinceEncounters(ProvinceEncountersVO vo, OffsetCoordinate cellPosition)
    {
        // AddEncounter appends, so without this step old encounters would shift the new ones:
        // after eight old entries, the first new one would be at position 8.
        model.Reset();
        foreach (var record in vo.encounters ?? [])
        {
            // The record's runtime type, not the cell, decides which kind of encounter is created.
            AbstractEncounter encounter = vo is TournamentProvinceEncountersVO
                ? new TournamentEncounter(record, squads, cellPosition)
                : new DefaultEncounter(record, squads, cellPosition);
            // Rewards come from the province record, so its encounters all show the same ones.
            encounter.Rewards = rewards.ConvertRewards(vo.encounterRewards);
            // Null if the group is unknown or no entry matches both theme and number; among
            // duplicates the first wins.
            encounter.Config = encounters.GetEncountersConfigsByType(encounter.Group)?
                .FirstOrDefault(config => config.Theme == encounter.Theme && config.Index == encounter.Index);
            model.AddEncounter(encounter);
        }

        // Fired after the loop so that subscribers find the complete list.
        provinceEncounterUpdated.Fire(cellPosition);
        UpdateHealingCosts(vo.unitPremiumCosts);
    }

    public void SetSpireEncounterData(SpireEncounterVO vo)
    {
        model.SetSpireEncounter(new SpireEncounter(vo, squads));
        // Prices are stored before the spire signal, so its subscribers already read the new ones.
        UpdateHealingCosts(vo.unitCosts);
        spireEncounterUpdated.Fire();
    }

    public void UpdateEncounterPremiumCost(UnlockEncounterResult result)
    {
        var cell = result.ProvincePosition;
        // Both checks are needed: the loaded list may belong to a province other than the visited
        // one.
        if (encounters.CurrentProvince is { } province && province.CellPosition == cell
            && encounters.IsCurrentEncounterPosition(cell))
        {
            // Counts solved flags, so SolveEncounter has to run first for a new victory to be
            // included.
            province.NumberOfCompletedEncounters = encounters.ProvinceEncounters.Count(encounter => encounter.IsSolved);
            foreach (var (position, encounter) in encounters.ProvinceEncounters.Index())
            {
                if (!encounter.IsSolved && result.HasNewPremiumCosts(position))
                    ((IEncounterSetter)encounter).SetPremiumCost(result.GetPremiumCosts(position));
            }
        }

        // Fires even if the block above was skipped.
        provinceEncounterUpdated.Fire(cell);
    }

    public void RenewPremiumCosts()
    {
        var hasChanged = false;
        // Encounters with a pending request keep the price they were submitted with.
        foreach (var encounter in encounters.ProvinceEncounters.Where(each => !each.IsSolved && !each.IsWaitingForResponse))
        {
            var price = premiumCosts.GetPremiumForMissingResources(encounter.Costs);
            // Skipping equal prices avoids a needless signal: a stored 40 and a new 40 change
            // nothing, a new 25 does.
            if (price == encounter.Costs.GetValueFor(ResourceType.PREMIUM))
                continue;
            ((IEncounterSetter)encounter).SetPremiumCost(price);
            hasChanged = true;
        }

        // A change implies at least one encounter, so index 0 exists, and the list shares one
        // cell.
        if (hasChanged)
            provinceEncounterUpdated.Fire(encounters.ProvinceEncounters[0].CellPosition);
    }

    public void UpdateHealingCost(UnitPremiumCostVO cost) => UpdateHealingCosts([cost]);

    /// <summary>
    /// A null list leaves the stored prices alone but still fires the signal; for a repeated unit
    /// the last price wins.
    /// </summary>
    private void UpdateHealingCosts(List<UnitPremiumCostVO>? costs)
    {
        costs?.ForEach(cost => model.UpdateHealingCosts(cost.unitId, cost.cost));
        healingCostsUpdated.Fire();
    }

    /// <summary>
    /// The position is the list index, not the encounter's Index. Another cell or a position
    /// outside the list gives null.
    /// </summary>
    private IEncounterSetter? EncounterAt(OffsetCoordinate cellPosition, int encounterPosition) =>
        encounters.IsCurrentEncounterPosition(cellPosition)
            ? encounters.ProvinceEncounters.ElementAtOrDefault(encounterPosition) as IEncounterSetter
            : null;
}
