/*
 * Fills a building's product slots, tracks the chosen one and orders it. A click on a slot goes
 * through Choose, which records it and shows the highlight and tooltip; the highlight's button
 * goes through Produce, which sends the command with this view as callback. The field chosen is
 * the shared state, and a tooltip that hides clears it through ForgetChoice. Queue and resource
 * signals, like either answer to an order, redraw the slots through Refresh.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.City.Production;
using Tessary.Client.Game.Model.Production;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Queues;

/// <summary>What a building can queue. Choosing a product shows its costs in a tooltip and the button that orders it.</summary>
public sealed class ProductionRowView : BaseCityEntityDialogComponent, IRequestCallback
{
    [Wired] private readonly BaseProductionSlotView[] slotViews = [];
    [Wired] private readonly BlockingSpinner loadingView = null!;
    [Wired] private readonly HighlightedProductionSlotView highlight = null!;
    [Wired] private readonly Button produceTooltipInputBlocker = null!;
    [Wired] private readonly Text productionHeadline = null!;

    [Inject] private readonly IProductionQueueDataProvider queues = null!;
    [Inject] private readonly CityProductionStartProductionCommand startProduction = null!;

    private BaseProductionSlotView? chosen;

    /// <summary>
    /// False when nothing is chosen, as the pattern fails on null; the queue is asked only if the
    /// slot itself passes.
    /// </summary>
    private bool CanProduce => chosen is { IsProductionPossible: true, HasEnoughResources: true, ProducibleAmount: > 0 }
        && queues.IsProductionQueueAvailable(CityEntity);

    public void OnSuccess() => EndWaiting();

    public void OnError(IError error) => EndWaiting();

    protected override void Init()
    {
        productionHeadline.Text = CityEntity.CityEntityConfig.Production.ProductionTitle ?? this._("Production");
        var products = queues.GetProducts(CityEntity);
        foreach (var (index, view) in slotViews.Index())
        {
            // Surplus views are hidden: with 5 views and 3 products, those at index 3 and 4.
            // Products beyond the last view are not shown.
            view.Node.SetActive(index < products.Count);
            if (index < products.Count)
                view.SetProduct(products[index]);
        }
        // A redraw keeps the choice but works out CanProduce again, so the button follows changed
        // resources and queue space.
        if (chosen is not null)
            highlight.ShowOver(chosen, CanProduce);
    }

    protected override void OnStart()
    {
        foreach (var view in slotViews)
        {
            view.ProductButton.Clicked += () => Choose(view);
            // However a tooltip comes to hide, the choice ends with it, so highlight and tooltip
            // vanish together.
            view.Tooltip.Hiding += _ => ForgetChoice();
        }
        highlight.ProduceButton.OverwriteOnClickListener(Produce);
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
        // Signals may arrive while the view is not live; they are ignored then.
        if (IsLive)
            Init();
    }

    private void Choose(BaseProductionSlotView slot)
    {
        // Must come before the assignment: hiding the old tooltip can run ForgetChoice, which
        // would wipe the new choice.
        HideTooltip();
        chosen = slot;
        produceTooltipInputBlocker.Node.SetActive(true);
        highlight.ShowOver(slot, CanProduce);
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
        // The local slot outlives the choice, which hiding the tooltip below clears before the
        // command reads the product.
        if (chosen is not { } slot || !CanProduce)
            return;
        // Shown before the command starts, so that even an immediate answer finds the spinner up
        // and hides it.
        loadingView.Show();
        HideTooltip();
        startProduction.Execute(CityEntity, slot.Product.OptionId, slot.ProducibleAmount, this);
    }

    /// <summary>
    /// Success and failure end alike: the spinner goes and the slots are read again.
    /// </summary>
    private void EndWaiting()
    {
        loadingView.Hide();
        Refresh();
    }
}
