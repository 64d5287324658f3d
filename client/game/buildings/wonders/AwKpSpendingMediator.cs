/*
 * Lets the player spend knowledge point items on the wonder held in InstantParameter, which is
 * either the player's own or, as a FakeCityEntity, a helped player's. That distinction decides
 * where the phase comes from and whether a spending limit applies. ExecuteInstantItem passes the
 * item to the spend handler, which may ask the player before the use command runs.
 * PhaseUpdatedSignal then refreshes the values, and the closing checks rely on
 * GetMaximumSpendingValue.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Inventory.Items;

namespace Tessary.Client.Game.Buildings.Wonders;

/// <summary>Spends items with knowledge points on a wonder. Closes when the player can spend no more points.</summary>
public sealed class AwKpSpendingMediator : AbstractInstantCastingMediator<ICityEntity, IKnowledgePointItem>
{
    [Inject] private readonly UseAwKpSpendingItemCommand useItem = null!;
    [Inject] private readonly IAncientWondersDataProvider wonders = null!;
    [Inject] private readonly IAWHelpModelDataProvider help = null!;
    [Inject] private readonly ISpendKpOnAwHandler spendHandler = null!;

    private bool IsOwnEntity => InstantParameter is not FakeCityEntity;

    private ICityEntityConfig Config => InstantParameter!.CityEntityConfig;

    /// <summary>
    /// Null if the wonder has no phase or is in its runes phase; the total and remaining values
    /// then become 0.
    /// </summary>
    private IResearchPhase? Phase => IsOwnEntity
        ? wonders.GetPhase(Config.BaseEntityName) as IResearchPhase
        : help.GetPhase(Config) as IResearchPhase;

    protected override List<IKnowledgePointItem> GetItems() => [.. InventoryDataProvider.GetKnowledgePointItems().Order()];

    protected override int GetItemValue(IKnowledgePointItem item) => item.KnowledgePoints;

    protected override int GetTotalValue() => Phase?.RequiredKnowledgePoints ?? 0;

    protected override int GetRemainingValue() => Phase?.MissingKnowledgePoints ?? 0;

    /// <summary>
    /// Closes when the wonder can take no more points or the inventory has no items left to give.
    /// </summary>
    protected override bool CheckForClose() =>
        GetMaximumSpendingValue() < 1 || InventoryDataProvider.GetKnowledgePointItems().Count == 0;

    protected override bool CheckForCloseAfterBuying(IKnowledgePointItem item) => GetMaximumSpendingValue() < 1;

    /// <summary>
    /// An item that fits exactly still counts: with 10 points left to spend, a 10-point item
    /// qualifies and a 15-point item doesn't.
    /// </summary>
    protected override bool CanUseInstantly(IKnowledgePointItem item) => item.KnowledgePoints <= GetMaximumSpendingValue();

    protected override void SetParameter(ICityEntity entity)
    {
        // Phase reads InstantParameter, not the argument, so InstantParameter must be set before
        // this runs.
        if (Phase is not null)
            return;
        ErrorTracking.RecordException(
            "AncientWonderNotInResearchPhase",
            $"The provided CityEntity {entity} is currently not in its research phase.");
        Close();
    }

    protected override void UpdateProgressComponent()
    {
        ParentMediator!.SetWindowTitle(Config.Name);
        ProductionInfoComponent.Message = this._("MOBILE_199|Researching...");
        ProductionInfoComponent.ShowMessageInfo();
    }

    protected override void ExecuteInstantItem(IKnowledgePointItem item)
    {
        if (GetMaximumSpendingValue() < 1 || InstantParameter is not { } wonder)
            return;
        // The handler gets the missing points without the spending limit, because it checks the
        // limit itself and words that warning differently. The item is used only if the handler
        // invokes the callback.
        spendHandler.SpendKpOnAncientWonder(
            item.KnowledgePoints, GetRemainingValue(), IsOwnEntity, () => useItem.Execute(wonder, item));
    }

    /// <summary>
    /// With 30 points missing and a limit of 12, the result is 12 for a helped player's wonder and
    /// 30 for an own one. A null limit also gives 30. Overfilled research gives a negative number,
    /// which is why callers test for less than 1.
    /// </summary>
    private int GetMaximumSpendingValue()
    {
        var missing = GetRemainingValue();
        return IsOwnEntity ? missing : Math.Min(missing, help.GetCurrentPlayer()?.SpendingLimit ?? missing);
    }

    [Inject]
    private void Initialize(RequestPhasesSignal phasesRequested, PhaseUpdatedSignal phaseUpdated)
    {
        Subscribe(phasesRequested, Close);
        // The signal's base name is ignored, so a change to any wonder's phase refreshes the
        // values.
        Subscribe(phaseUpdated, _ => UpdateValue());
    }
}
