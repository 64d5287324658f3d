using Tessary.Client.Engine.Ui.Texts;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>Opens an offer, and goes when that ends.</summary>
public sealed class CallToActionOfferButtonMediator : Component
{
    [Wired] private readonly Image shopOfferImage = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly CountDownText countdown = null!;

    /// <summary>By the offer's id.</summary>
    [Wired] private readonly Dictionary<string, Sprite> pictures = [];

    [Inject] private readonly OpenOfferCommand openOffer = null!;

    public void Setup(IOffer offer)
    {
        if (pictures.TryGetValue(offer.OfferId, out var picture))
            shopOfferImage.Sprite = picture;
        button.Clicked += () => openOffer.Execute(offer);
        countdown.StartTimer(
            offer.RemainingTime.GetRemainingWholeSeconds(), doesTextColorChange: true, countdownTimerFinished: () => Node.Destroy());
    }
}
