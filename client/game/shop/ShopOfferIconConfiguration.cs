/*
 * Binds ShopOfferIconProvider to the interface through which other classes ask for it.
 */
namespace Tessary.Client.Game.Shop;

public sealed class ShopOfferIconConfiguration : QuorConfigurationMapping
{
    protected override void BindControllers() => Controller<ShopOfferIconProvider>().As<IShopOfferIconProvider>();
}
