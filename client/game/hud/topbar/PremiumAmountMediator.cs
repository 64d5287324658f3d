using Tessary.Client.Game.Shop;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>A click on the diamonds leads to where there are more.</summary>
public sealed class PremiumAmountMediator : Component
{
    [Wired] private readonly Button premiumPanelButton = null!;

    [Inject]
    private void Initialize(OpenPremiumShopCommand openShop) => premiumPanelButton.Clicked += openShop.Execute;
}
