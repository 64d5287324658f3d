/*
 * Puts the component into one of two states, chosen in Init by whether a WISHING_WELL effect of
 * this entity has time left. An expired well hides the production panel and shows a notice in the
 * negative font colour. An active one shows its description, its product and revenue, and a
 * progress value that StartTicking keeps current.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Expiring;

/// <summary>Shows the current production of a wishing well. If the well has expired, shows a message instead.</summary>
public sealed class ExpiringProductionProgressCityEntityComponent : BaseCityEntityDialogComponent
{
    [Wired] private readonly ProductionInfoComponent productionInfoComponent = null!;
    [Wired] private readonly ProgressComponent progressComponent = null!;
    [Wired] private readonly Text loreText = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IEffectsModelDataProvider effects = null!;
    [Inject] private readonly ISettings settings = null!;

    protected override void Init()
    {
        // The pattern fails both for a missing effect and for one with 0 seconds left, so either
        // counts as expired.
        var isActive = effects.GetEffectByOwner(EffectActionName.WISHING_WELL, CityEntity.Id) is { RemainingTime: > 0 };
        productionInfoComponent.Node.SetActive(isActive);
        if (!isActive)
        {
            loreText.Text = this._(
                "This building's power has expired. You can now sell it to reuse its space for something else.");
            loreText.Color = settings.GetFontColors()!.Negative;
            return;
        }

        loreText.Text = CityEntity.CityEntityConfig.Description;
        // An active well needs both a revenue and a product. If one is missing, the case is
        // recorded and the steps below, including the ticking, are skipped.
        if (CityEntity.GetRevenueResource() is not { } revenue || CityEntity.CurrentProduct is not { } product)
        {
            ErrorTracking.RecordException("Missing production for active Wishing Well", CityEntity.CityEntityConfig.Id);
            return;
        }

        productionInfoComponent.RevenueIcon = sprites.GetSpriteForResource(revenue.Type);
        productionInfoComponent.ProductName = product.Name;
        productionInfoComponent.TotalRevenue = revenue.Value;
        productionInfoComponent.ShowProductInfo();
        // The total is fixed while only the remaining part is refreshed: with a ProductionTime of
        // 3600 and 900 remaining, three quarters are done.
        progressComponent.TotalValue = product.ProductionTime;
        StartTicking(() => progressComponent.RemainingValue = CityEntity.GetRemainingTimeUntilStateTransition());
    }
}
