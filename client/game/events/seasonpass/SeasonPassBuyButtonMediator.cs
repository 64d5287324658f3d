/*
 * Runs the button that leads to the pass offer in the shop, and shows one of two chest pictures
 * depending on whether the player owns the pass. UpdateUI reads the ownership at the start and
 * after each update of the seasonal events.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Shop;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>A button that opens the shop and shows the offer for the season pass.</summary>
public sealed class SeasonPassBuyButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent button = null!;
    [Wired] private readonly Node ownedChest = null!, notOwnedChest = null!;
    [Wired] private readonly TextWithTitleTooltip tooltip = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;
    [Inject] private readonly OpenPremiumShopFocusOfferCommand openShop = null!;
    [Inject] private readonly SeasonalEventsUpdatedSignal eventsUpdated = null!;
    [Inject] private readonly HasBoughtSeasonPassSignal bought = null!;

    protected override void OnStart()
    {
        button.OverwriteOnClickListener(() =>
        {
            // The offer is read at the moment of the click, so a changed offer needs no new
            // listener. Without a season or an offer id the click does nothing.
            if (seasonPass.GetSeasonPassEventProperty()?.SeasonPassOfferId is { } offer)
                openShop.Execute(offer);
        });
        tooltip.SetParam(new(SeasonPassConstants.SeasonPassTranslated, SeasonPassConstants.SeasonPassDescriptionText));
        UpdateUI();
        Subscribe(eventsUpdated, UpdateUI);
        // Reacts to the purchase itself, while UpdateUI hides the button only once the event data
        // reports the pass as owned.
        Subscribe(bought, () => button.SetButtonActive(false));
    }

    private void UpdateUI()
    {
        var hasPass = seasonPass.HasSeasonPass();
        ownedChest.SetActive(hasPass);
        notOwnedChest.SetActive(!hasPass);
        button.Node.SetActive(!hasPass);
    }
}
