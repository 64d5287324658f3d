namespace Tessary.Client.Game.Shop;

[Place(95)]
public sealed class ShopOfferIconConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<ShopOfferIconProvider>().As<IShopOfferIconProvider>();
}
