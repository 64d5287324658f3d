/*
 * Fills one button with the icon, title, click action and countdown of an offer.
 * CrmOfferHudMediator creates a new instance for each offer and calls Setup on it once.
 */
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Hud.Tooltips;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>A button that opens an offer. When the offer ends, the button disappears.</summary>
public sealed class CallToActionOfferButtonMediator : Component
{
    [Wired] private readonly Image shopOfferImage = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly CountDownText countdown = null!;
    [Wired] private readonly TextTooltip titleTooltip = null!;

    [Inject] private readonly IShopOfferIconProvider icons = null!;
    [Inject] private readonly OpenOfferCommand openOffer = null!;

    public void Setup(IOffer offer)
    {
        // Offers sold in the game share one icon and title, whatever their OfferId; the others are
        // looked up by their own OfferId.
        var kind = offer.IsInGameOffer() ? Offer.InGameOfferType : offer.OfferId;
        shopOfferImage.Sprite = icons.GetShopOfferIcon(kind);
        if (icons.GetShopOfferTitleKey(kind) is { } title)
            titleTooltip.SetParam(this._(title));
        // Adds a handler and replaces none, so Setup may run only once per instance; after a
        // second call, one click would execute the command twice.
        button.Clicked += () => openOffer.Execute(offer);
        countdown.StartTimer(
            offer.RemainingTime.GetRemainingWholeSeconds(), doesTextColorChange: true,
            countdownTimerFinished: () => Node.Destroy());
    }
}
