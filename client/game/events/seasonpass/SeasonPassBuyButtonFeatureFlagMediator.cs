namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>
/// Shows one of two buttons that sell the pass. If the pass is on sale in the shop, the button leads to the shop. Otherwise, the
/// player pays with diamonds.
/// </summary>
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
