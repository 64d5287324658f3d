using Tessary.Api.Records;
using Tessary.Client.Game.Inventory.InstantItems;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Shop.Videos;
using Tessary.Client.Game.WorldMap.Tournaments;

namespace Tessary.Client.Game.Army.Battles;

/// <summary>Lets the player heal a squad with items. The window closes when all units of the squad are alive.</summary>
public sealed class UnitInstantHealingItemMediator : AbstractInstantCastingMediator<BattleResultSlotData, IUnitHealingItem>
{
    [Wired] private readonly Image unitImage = null!;
    [Wired] private readonly UnitClassMediator unitTypeImage = null!;

    [Inject] private readonly IUnitSpriteResolver unitSprites = null!;
    [Inject] private readonly UseInitHealingInstantItemCommand useItem = null!;
    [Inject] private readonly IVideoAdDataProvider videoAds = null!;
    [Inject] private readonly VideoAdShowVideoAdCommand showVideoAd = null!;
    [Inject] private readonly IBattleResultModelDataProvider results = null!;

    private BattleResultSlotData Squad => InstantParameter!;

    protected override List<IUnitHealingItem> GetItems() => videoAds.ShouldShowVideoAdFeature()
        ? videoAds.GetUnitHealingItemsWithVideoAdRewards()
        : InventoryDataProvider.GetSortedUnitHealingItems();

    protected override int GetItemValue(IUnitHealingItem item) =>
        item.IsUsable ? (int)MathF.Ceiling(item.HealingRate * Squad.SquadSize) : 0;

    protected override int GetTotalValue() => Squad.SquadSize;

    protected override int GetRemainingValue() => Squad.SquadSize - Squad.UnitsNum;

    protected override void UpdateProgressComponent()
    {
        ProductionInfoComponent.Message = Squad.UnitConfig.Name;
        ProductionInfoComponent.ShowMessageInfo();
        unitImage.Sprite = unitSprites.GetSpriteForUnit(Squad.UnitConfig);
        unitTypeImage.SetUnitConfig(Squad.UnitConfig);
    }

    protected override void ExecuteInstantItem(IUnitHealingItem item) => useItem.Execute(Squad.UnitId, item.Id);

    protected override bool CheckForCloseAfterBuying(IUnitHealingItem item) => false;

    protected override void OnItemBought(IUnitHealingItem item)
    {
        if (item is VideoAdUnitHealingItem)
        {
            ShowVideoAd();
            return;
        }

        base.OnItemBought(item);
        if (item.Amount == 1)
            OnItemSelected(null);
    }

    private void ShowVideoAd()
    {
        if (results.GetBattleResult() is not { } result)
            return;
        showVideoAd.Execute(new VitalitySurgeVideoAdContext(
            new BattleUnitTargetVO { battleId = result.BattleId, wave = result.CompletedWave, unitId = Squad.UnitId }));
        OnItemSelected(null);
    }

    [Inject]
    private void Initialize(
        UnitsRevivedSignal unitsRevived, TournamentEventEndedSignal tournamentEnded, VideoAdCreditsChangedSignal creditsChanged)
    {
        Subscribe(creditsChanged, UpdateItemsList);
        Subscribe(unitsRevived, UpdateValue);
        Subscribe(tournamentEnded, Close);
    }
}
