using Tessary.Client.Game.Shop;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>Opens the shop when the player clicks the amount of diamonds.</summary>
public sealed class PremiumAmountMediator : Component
{
    [Wired] private readonly Button premiumPanelButton = null!;

    [Inject]
    private void Initialize(OpenPremiumShopCommand openShop) => premiumPanelButton.Clicked += openShop.Execute;
}
