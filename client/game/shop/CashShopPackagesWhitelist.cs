using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

/// <summary>Keeps packages out of the shop that a newer server sells and this client has no picture of.</summary>
public sealed class CashShopPackagesWhitelist(ISettings settings)
{
    private readonly CashProductsImages? images = settings.LoadOptional<CashProductsImages>(nameof(CashProductsImages));

    public bool IsValidProduct(string productId) => images is null || images.GetImageData(productId) is not null;
}
