using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;

namespace Tessary.Client.Game.Trade.Merchants;

/// <summary>The tab that shows the five merchants.</summary>
public sealed class HireMerchantsTabMediator : AbstractContent
{
    private const int EXACT_MERCHANT_COUNT = 5;

    [Wired] private readonly MerchantSlotViewMediator[] merchantSlots = [];
    [Wired] private readonly Node spinner = null!;

    [Inject] private readonly IMerchantsModelDataProvider merchants = null!;
    [Inject] private readonly IMerchantsConfigModelDataProvider configs = null!;
    [Inject] private readonly IMerchantsTradeViewModelDataManipulator trade = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider entities = null!;
    [Inject] private readonly RequestMerchantsUpdateCommand requestUpdate = null!;

    protected override void SetupUI()
    {
        if (merchantSlots.Length != EXACT_MERCHANT_COUNT)
            ErrorTracking.RecordException(
                "MerchantSlotsInvalidRange", $"Please make sure there are {EXACT_MERCHANT_COUNT} slot instances available.");
        spinner.SetActive(true);
        requestUpdate.Execute();
    }

    [Inject]
    private void Listen(MerchantsUpdatedSignal updated, CityEntityUpdatedSignal buildingUpdated)
    {
        Subscribe(updated, OnMerchantsUpdated);

        // The prices rise when an upgrade of the Main Hall ends.
        Subscribe(buildingUpdated, (building, _) =>
        {
            if (building.Type == CityEntityType.TOWN_HALL)
                OnMerchantsUpdated();
        });
    }

    private void OnMerchantsUpdated()
    {
        spinner.SetActive(false);
        var shown = merchants.GetMerchants();
        if (shown.Count > merchantSlots.Length)
        {
            ErrorTracking.RecordException("MerchantsInvalidRange", "Merchant data was bigger than slots available!");
            return;
        }

        if (!TryGetMainHallLevel(out var level))
            return;
        for (var i = 0; i < shown.Count; i++)
            merchantSlots[i].UpdateMerchant(shown[i], level, OnBeginTradeWithMerchant);
    }

    private void OnBeginTradeWithMerchant(Merchant merchant)
    {
        if (TryGetMainHallLevel(out var level) && configs.GetConfigForMerchant(merchant.Id) is { } config)
            trade.OpenTrade(config, config.GetCostForMainHallLevel(level));
    }

    private bool TryGetMainHallLevel(out int level) =>
        entities.TryGetBuildingsOfLevel(out level, CityEntityType.TOWN_HALL, minimumBuildingsInCity: 1);
}
