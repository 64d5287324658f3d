/*
 * Lets the player pick a product and order it, for resources or for diamonds. A click on a slot
 * goes through Choose, which records it in chosen and opens its tooltip and the highlight; hiding
 * the tooltip leads to ForgetChoice, which clears all of this. Ordering shows the spinner and
 * passes this view as the callback, so OnSuccess or OnError ends the wait. Queue and resource
 * signals run Init again, which also updates an open highlight.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Input;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Shows the products that a building can make. A click on one shows its costs and a button to order it.</summary>
public sealed class ProductionRowView : BaseCityEntityDialogComponent, IRequestCallback, IBackHandler
{
    [Wired] private readonly BaseProductionSlotView[] slotViews = [];
    [Wired] private readonly BlockingSpinner loadingView = null!;
    [Wired] private readonly HighlightedProductionSlotView highlight = null!;
    [Wired] private readonly Button produceTooltipInputBlocker = null!;
    [Wired] private readonly Text productionHeadline = null!;

    [Wired] private readonly bool isPremiumProductionEnabled;

    [Inject] private readonly IProductionQueueDataProvider queues = null!;
    [Inject] private readonly CityProductionStartProductionCommand startProduction = null!;
    [Inject] private readonly CityProductionStartProductionPremiumCommand startProductionPremium = null!;
    [Inject] private readonly IGoodsPremiumCostCalculator goodsCosts = null!;
    [Inject] private readonly IPremiumHandler premiumHandler = null!;

    /// <summary>
    /// Set by Choose and cleared when the slot's tooltip hides; null means that nothing is
    /// highlighted.
    /// </summary>
    private BaseProductionSlotView? chosen;

    /// <summary>
    /// False without a choice. Missing resources rule out an order unless they have a diamond
    /// price, and the queue must have a free slot and no pending request.
    /// </summary>
    private bool CanProduce => chosen is { IsProductionPossible: true, ProducibleAmount: > 0 }
        && (chosen.HasEnoughResources || PremiumCost > 0)
        && queues.IsProductionQueueAvailable(CityEntity);

    // The price of the missing resources in diamonds. 0 if nothing is missing, or if some of the resources cannot be bought.
    private int PremiumCost => isPremiumProductionEnabled && chosen is { HasEnoughResources: false, Product: var product }
        && goodsCosts.CanMissingResourcesBePurchased(product)
            ? goodsCosts.GetPremiumForMissingResources(product)
            : 0;

    public void OnSuccess() => EndWaiting();

    public void OnError(IError error) => EndWaiting();

    /// <summary>
    /// Returns true only if it closed an open tooltip, so that otherwise the back action is left to
    /// others.
    /// </summary>
    public bool GoBack()
    {
        if (chosen is not { Tooltip.IsOpen: true })
            return false;
        HideTooltip();
        return true;
    }

    protected override void Init()
    {
        productionHeadline.Text = CityEntity.CityEntityConfig.Production.ProductionTitle ?? this._("Production");
        var products = queues.GetProducts(CityEntity);
        foreach (var (index, view) in slotViews.Index())
        {
            // Views without a product are hidden: with 5 views and 3 products, those at index 3
            // and 4 disappear.
            view.Node.SetActive(index < products.Count);
            if (index < products.Count)
                view.SetProduct(products[index]);
        }
        // Resources or the queue may have changed while the tooltip was open, so the buttons and
        // price are worked out again.
        if (chosen is not null)
            highlight.ShowOver(chosen, CanProduce, PremiumCost);
    }

    protected override void OnStart()
    {
        foreach (var view in slotViews)
        {
            view.ProductButton.Clicked += () => Choose(view);
            // Clears the choice from the event, so it happens however the tooltip was closed.
            view.Tooltip.Hiding += _ => ForgetChoice();
        }
        highlight.ProduceButton.OverwriteOnClickListener(Produce);
        highlight.PremiumButton.OverwriteOnClickListener(ProduceForDiamonds);
        produceTooltipInputBlocker.Clicked += HideTooltip;
    }

    [Inject]
    private void Listen(ProductionQueueUpdatedSignal queueUpdated, ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(queueUpdated, _ => Refresh());
        Subscribe(resourcesUpdated, _ => Refresh());
    }

    private void Refresh()
    {
        if (IsLive)
            Init();
    }

    private void Choose(BaseProductionSlotView slot)
    {
        // Has to come before the assignment, because hiding the old tooltip clears chosen and
        // would otherwise wipe out the new choice.
        HideTooltip();
        chosen = slot;
        produceTooltipInputBlocker.Node.SetActive(true);
        highlight.ShowOver(slot, CanProduce, PremiumCost);
        slot.ShowTooltip(CityEntity);
    }

    private void HideTooltip() => chosen?.Tooltip.HideTooltip(forceNonAnimated: true);

    private void ForgetChoice()
    {
        chosen = null;
        produceTooltipInputBlocker.Node.SetActive(false);
        highlight.Node.SetActive(false);
    }

    private void Produce()
    {
        // Keeps the choice in slot, because HideTooltip below clears chosen before the command
        // needs the product and amount.
        if (chosen is not { } slot || !CanProduce)
            return;
        loadingView.Show();
        HideTooltip();
        startProduction.Execute(CityEntity, slot.Product.OptionId, slot.ProducibleAmount, this);
    }

    private void ProduceForDiamonds()
    {
        if (chosen is not { } slot || !CanProduce)
            return;
        premiumHandler.Spend(PremiumCost, () =>
        {
            HideTooltip();
            // Checks the queue again, since it may have filled up or begun another request before
            // the spending was confirmed.
            if (!queues.IsProductionQueueAvailable(CityEntity))
                return;
            loadingView.Show();
            startProductionPremium.Execute(CityEntity, slot.Product.OptionId, slot.ProducibleAmount, this);
        });
    }

    private void EndWaiting()
    {
        // Success and failure end alike: the spinner goes, and the view is filled again from the
        // current state.
        loadingView.Hide();
        Refresh();
    }
}
