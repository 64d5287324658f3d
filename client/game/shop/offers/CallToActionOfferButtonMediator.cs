using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>Opens an offer, and goes when that ends.</summary>
public sealed class CallToActionOfferButtonMediator : Component
{
    [Wired] private readonly Image shopOfferImage = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly CountDownText countdown = null!;

    [Inject] private readonly IShopOfferIconProvider icons = null!;
    [Inject] private readonly OpenOfferCommand openOffer = null!;

    public void Setup(IOffer offer)
    {
        shopOfferImage.Sprite = icons.GetShopOfferIcon(offer.IsInGameOffer() ? Offer.InGameOfferType : offer.OfferId);
        button.Clicked += () => openOffer.Execute(offer);
        countdown.StartTimer(
            offer.RemainingTime.GetRemainingWholeSeconds(), doesTextColorChange: true, countdownTimerFinished: () => Node.Destroy());
    }
}
