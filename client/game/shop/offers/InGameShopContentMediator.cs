/*
 * Shows the in-game offers in a scrolling list with the remaining time of their sale. SetupUI
 * checks that a sale is running, creates the adapter from the model's current list and starts the
 * countdown. The update signal later passes a new list to the same adapter, so items may also
 * arrive while the window is open.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>Lists the items that are on sale for diamonds. The window closes when the sale ends.</summary>
public sealed class InGameShopContentMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template offerTemplate = null!;
    [Wired] private readonly Text countdownText = null!;

    [Inject] private readonly IInGameOffersDataProvider offers = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;

    private readonly CountDownTimer countdown = new();
    /// <summary>
    /// Null until SetupUI has passed its check. Updates before that are skipped without loss,
    /// because SetupUI reads the current list itself.
    /// </summary>
    private OfferAdapter? adapter;

    protected override void SetupUI()
    {
        // Checks the sale and not the list, which may still be empty here and is then filled by
        // the update signal.
        if (!offers.InGameOffersAvailable())
        {
            ErrorTracking.RecordException("NoInGameOffersAvailable", "In-Game offer UI opened when no offers are available.");
            Close();
            return;
        }

        list.SetAdapter(adapter = new OfferAdapter(offerTemplate, offers.GetInGameOffers(), Container, rewardInfos));
        if (offers.GetOffer() is { } offer)
            countdown.Start(
                offer.RemainingTime.GetRemainingWholeSeconds(),
                left => countdownText.Text = TimeFormatting.GetRunningTimeDisplay(left), Close);
    }

    protected override void OnDestroy()
    {
        // Stops the timer before the rest is torn down, because its callbacks write to the text
        // and close the window.
        countdown.Stop();
        base.OnDestroy();
    }

    [Inject]
    private void Listen(InGameOffersModelUpdatedSignal updated) =>
        Subscribe(updated, () => adapter?.UpdateData(offers.GetInGameOffers()));

    private sealed class OfferAdapter(
        Template template, IEnumerable<IInGameOffer> data, Container container, ILargeIconRewardInfoFactory rewardInfos)
        : AbstractTemplateBasedViewAdapter<IInGameOffer, InGameShopOfferItemMediator>(template, data)
    {
        /// <summary>
        /// Numbers the created rows, not the offers, and only under UI automation: the names end in
        /// _0, _1 and so on, which tells rows from the same template apart.
        /// </summary>
        private int elementCount;

        protected override Node InstantiateObject(Template rowTemplate, int viewType)
        {
            var row = container.Instantiate(rowTemplate, null);
            if (BuildDefines.IsUIAutomationActive)
                row.Name += $"_{elementCount++}";
            return row;
        }

        /// <summary>
        /// Filling a row is a separate step from creating it, so whatever depends on the offer
        /// belongs here and not in InstantiateObject.
        /// </summary>
        protected override void SetViewData(InGameShopOfferItemMediator view, IInGameOffer data) =>
            view.Setup(data, rewardInfos.ConvertToRewardInfoOrGift(data.Reward));
    }
}
