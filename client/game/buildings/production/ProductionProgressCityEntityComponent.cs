/*
 * Fills the production tab of a building's window and keeps it current. Init sets what stays fixed
 * between refills, such as the product's name, icon and total revenue, and then starts a tick that
 * calls UpdateProgress for the time, the revenue so far and the buttons. The signals in Listen run
 * Init again, so its steps have to bear repetition. The building's state is read from CityEntity
 * each time, and the cancel, discard and finish commands carry out what the buttons ask for.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Progress;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>
/// Belongs to the marker on the progress bar. Init hands it the building through SetParam, and does
/// so again on each refill that has a product with revenue.
/// </summary>
public sealed class EarlyCollectTooltip() : BaseTooltipWithParam<ICityEntity>(DialogConstants.ManaTooltip);

/// <summary>Shows a running or finished production. Automatic ones cannot be cancelled or finished for diamonds.</summary>
public class ProductionProgressCityEntityComponent : ProgressCityEntityComponent
{
    [Wired] private readonly Node productionPanel = null!, productionLimitSection = null!, readySection = null!;
    /// <summary>
    /// Optional: a layout without this section shows nothing in its place when the storage is full.
    /// </summary>
    [Wired] private readonly Node? fullSection;
    [Wired] private readonly Image productImage = null!;
    [Inject] private readonly IResourceSpriteResolver sprites = null!;
    [Inject] private readonly IProductSpriteResolver productSprites = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IBoostDataProvider boosts = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly CityFinishProductionCommand finish = null!;
    [Inject] private readonly CityProductionCancelProductionCommand cancel = null!;
    [Inject] private readonly CityProductionDiscardProductionCommand discard = null!;
    [Inject] private readonly CityDeselectEntityCommand deselect = null!;

    [Wired] protected DecayTooltipMediator DecayTooltip { get; private set; } = null!;

    /// <summary>
    /// Computed at each read from the time left, so the price on the button follows the countdown.
    /// </summary>
    private int InstantFinishCosts =>
        PremiumCalculator.GetInstantFinishProductionCosts(CityEntity.GetRemainingTimeUntilStateTransition());

    /// <summary>
    /// A production that can already be collected does not count as running, even if time remains.
    /// Cancelling and finishing for diamonds both depend on this.
    /// </summary>
    private bool IsRunning => CityEntity.IsProducing() && !CityEntity.CanCollect() && !CityEntity.IsInteractionDisabled;

    /// <summary>
    /// Needs a finished production, a revenue resource and a reached cap for that resource; without
    /// a revenue resource it is false.
    /// </summary>
    private bool IsFinishedWithFullStorage =>
        CityEntity.State == CityEntityState.PRODUCTION_FINISHED
        && CityEntity.GetRevenueResource() is { } revenue && resources.IsCapReached(revenue.Type);

    protected override void Init()
    {
        productionPanel.SetActive(CityEntity.GetRevenueResource() is not null);
        // Both a product and its revenue resource are needed below. If either is missing, the tick
        // from an earlier Init has to end, as there is nothing left to count.
        if (CityEntity.CurrentProduct is not { RevenueResource: { } revenue } product)
        {
            StopTicking();
            return;
        }

        // Only an automatic producer with a valid early collection gets the partial text and a
        // marker inside the bar. Otherwise the marker goes to 1, the end of the bar.
        var canCollectEarly = CityEntity.IsAutoProducer() && CityEntity.HasValidEarlyCollect();
        var info = ProductionInfoComponent;
        info.SetTextDisplayStyle(canCollectEarly ? ProgressTextDisplayStyle.Partial : ProgressTextDisplayStyle.Total);

        // Takes the product's name from the configuration, because the record of a running production may contain the name in
        // another language.
        info.ProductName = (CityEntity.CityEntityConfig.Production.GetProductById(product.OptionId) ?? product).Name;
        // Has to be set before ticking starts, because UpdateProgress multiplies this total by the
        // progress.
        info.TotalRevenue = ProductionDataProvider.GetTotalProductionAmountIncludingSetBonuses(product, CityEntity.Id);
        info.SetResourceTextColor(settings.GetValueColor(boosts.IsProductionBoostedForEntity(revenue, CityEntity.Id)));
        info.RevenueIcon = sprites.GetSpriteForResource(revenue.Type);
        info.ShowProductInfo();
        productImage.Sprite = productSprites.GetSpriteForProduct(product);
        ProgressComponent.PositionMarker(canCollectEarly ? CityEntity.GetEarlyCollectPercentage() : 1);
        ProgressComponent.Marker?.Get<EarlyCollectTooltip>()?.SetParam(CityEntity);
        UpdateDecayInfo();
        // Replaces the listener instead of adding one, so repeated Init calls do not make one
        // click spend twice.
        PremiumButton.OverwriteOnClickListener(OnPremiumClick);
        StartTicking(UpdateProgress);
    }

    /// <summary>
    /// Runs in each Init that finds a product with revenue. An override decides alone whether
    /// DecayTooltip is still updated.
    /// </summary>
    protected virtual void UpdateDecayInfo() => DecayTooltip.UpdateTooltip(CityEntity);

    protected virtual void UpdateProgress()
    {
        // After the player has collected the product, this tab stays open without a product until the server answers.
        if (CityEntity.CurrentProduct is not { } product)
            return;

        ProgressComponent.TotalValue = product.ProductionTime;
        ProgressComponent.RemainingValue = CityEntity.GetRemainingTimeUntilStateTransition();
        // The cast drops the fraction: a progress of 0.5 and a total of 75 show 37, not 38.
        ProductionInfoComponent.Revenue = (int)(CityEntity.GetProgressStatus() * ProductionInfoComponent.TotalRevenue);
        UpdateButtons();
    }

    [Inject]
    private void Listen(CityEntityUpdatedSignal entityUpdated, BoostsUpdatedSignal boostsUpdated)
    {
        // Entity updates arrive for other buildings too, so they are compared with this one. A
        // boost update names no building and therefore concerns this tab in any case.
        Subscribe(entityUpdated, (entity, _) => RefillIf(entity == CityEntity));
        Subscribe(boostsUpdated, () => RefillIf(true));
    }

    private void RefillIf(bool isConcerned)
    {
        // Signals can arrive while the component is not live; Init is then left out.
        if (isConcerned && IsLive)
            Init();
    }

    private void UpdateButtons()
    {
        // Discarding is offered only if the finished revenue has no room and the building produces
        // mixed resources. With a full storage but no mixed resources, the full section appears
        // instead, provided the product can be collected.
        var mustDiscard =
            IsFinishedWithFullStorage && ProductionDataProvider.IsProducingMixedResources(CityEntity.CityEntityConfig);
        // At most one of the three sections is visible: the limit section for discarding, or else
        // the full or the ready section, depending on whether there is room.
        productionLimitSection.SetActive(mustDiscard);
        var hasNoRoom = CityEntity.GetRevenueResource() is { } revenue && resources.IsCapReached(revenue.Type);
        fullSection?.SetActive(!mustDiscard && CityEntity.CanCollect() && hasNoRoom);
        readySection.SetActive(!mustDiscard && CityEntity.CanCollect() && !hasNoRoom);
        // The cancel button doubles as the discard button, so it stays visible for an automatic
        // producer only when something must be discarded.
        if (mustDiscard || CityEntity.IsAutoProducer())
        {
            PremiumButton.Node.SetActive(false);
            CancelButton.Node.SetActive(mustDiscard);
        }
        else
            UpdateButtonsVisibility();

        PremiumButton.SetText(InstantFinishCosts.AsPremiumPriceOf(this._("Finish production")));
        CancelButton.SetText(mustDiscard ? this._("Discard production") : this._("Cancel production"));
        // Text and listener change together on each update, so the button does what its label says
        // even after the production has moved from running to finished.
        CancelButton.OverwriteOnClickListener(mustDiscard ? OnDiscardClicked : OnCancelClick);
        SetButtonsActive(IsRunning || (mustDiscard && !CityEntity.IsInteractionDisabled));
    }

    private void OnCancelClick()
    {
        // Checks again at the click, since the state may have changed after the buttons were last
        // updated.
        if (!IsRunning)
            return;
        cancel.Execute(CityEntity, 0);
        deselect.Execute();
    }

    private void OnDiscardClicked()
    {
        discard.Execute(CityEntity);
        deselect.Execute();
    }

    /// <summary>
    /// Passes the two methods rather than their results, so that time and price can be worked out
    /// again while the player decides.
    /// </summary>
    private void OnPremiumClick() => PremiumHandler.Spend(
        CityEntity.GetRemainingTimeUntilStateTransition, PremiumCalculator.GetInstantFinishProductionCosts, () =>
        {
            // The production may have finished while the player was deciding.
            if (IsRunning)
                finish.Execute(CityEntity);
        });
}
