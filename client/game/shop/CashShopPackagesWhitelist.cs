using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

/// <summary>Hides packages for which this client has no picture, because only newer clients know them.</summary>
public sealed class CashShopPackagesWhitelist(ISettings settings)
{
    private readonly CashProductsImages? images = settings.LoadOptional<CashProductsImages>(nameof(CashProductsImages));

    public bool IsValidProduct(string productId) => images is null || images.GetImageData(productId) is not null;
}
