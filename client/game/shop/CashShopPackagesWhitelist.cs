using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

/// <summary>
/// Hides packages for which this version of the client has no picture. The server may also offer packages for newer versions.
/// </summary>
public sealed class CashShopPackagesWhitelist(ISettings settings)
{
    private readonly CashProductsImages? images = settings.LoadOptional<CashProductsImages>(nameof(CashProductsImages));

    public bool IsValidProduct(string productId) => images is null || images.GetImageData(productId) is not null;
}
