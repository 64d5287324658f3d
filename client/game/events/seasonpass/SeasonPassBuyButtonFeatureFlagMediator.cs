namespace Tessary.Client.Game.Events.SeasonPass;

/// <summary>Shows one of two ways to buy the pass: in the shop while it is on sale there, and else for diamonds.</summary>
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
