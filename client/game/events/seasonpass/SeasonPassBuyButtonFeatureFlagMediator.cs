using Tessary.Client.Game.Shop.Offers;

namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows one of two buttons that sell the pass: one leads to the shop, the other takes diamonds.</summary>
public sealed class SeasonPassBuyButtonFeatureFlagMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node storeBuyButton = null!, premiumBuyButton = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    protected override void OnWake()
    {
        storeBuyButton.SetActive(false);
        premiumBuyButton.SetActive(false);
    }

    protected override void OnStart() => ShowButton();

    // A sale of the pass can begin or end while the buttons are shown.
    [Inject]
    private void Listen(ShopOffersUpdatedSignal offersUpdated) => Subscribe(offersUpdated, ShowButton);

    private void ShowButton()
    {
        var isSoldInStore = seasonPass.IsSeasonPassSaleActivated() && seasonPass.IsCashShopFeatureFlagActivated();
        storeBuyButton.SetActive(isSoldInStore);
        premiumBuyButton.SetActive(!isSoldInStore);
    }
}
