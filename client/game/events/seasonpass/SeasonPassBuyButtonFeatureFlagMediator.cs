namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows one of two buttons that sell the pass: one leads to the shop, the other takes diamonds.</summary>
public sealed class SeasonPassBuyButtonFeatureFlagMediator : Component
{
    [Wired] private readonly Node storeBuyButton = null!, premiumBuyButton = null!;

    [Inject] private readonly ISeasonPassDataProvider seasonPass = null!;

    protected override void OnWake()
    {
        storeBuyButton.SetActive(false);
        premiumBuyButton.SetActive(false);
    }

    protected override void OnStart()
    {
        var isSoldInStore = seasonPass.IsSeasonPassSaleActivated() && seasonPass.IsCashShopFeatureFlagActivated();
        storeBuyButton.SetActive(isSoldInStore);
        premiumBuyButton.SetActive(!isSoldInStore);
    }
}
