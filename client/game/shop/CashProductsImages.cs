/*
 * Keeps the configured product images as a list and also indexes them by product name. Setting the
 * list fills the index, so lookups need no search.
 */
namespace Tessary.Client.Game.Shop;

/// <summary>The pictures of the products in the cash shop.</summary>
public sealed class CashProductsImages
{
    private readonly Dictionary<string, CashShopProductImageData> imageDataCache = [];

    public List<CashShopProductImageData> ProductImageDatas
    {
        get;
        init
        {
            field = value;
            foreach (var data in value)
            {
                // The first entry for a name wins. A later one stays in the list, but is only
                // reported and never found by GetImageData.
                if (!imageDataCache.TryAdd(data.ProductName, data))
                {
                    ErrorTracking.RecordException(
                        "DuplicatedEntryInCashShop", $"Duplicated imageData found in cash_shop.asset for: {data.ProductName}");
                }
            }
        }
    } = [];

    /// <summary>
    /// Null if no image data exists for the product.
    /// </summary>
    public CashShopProductImageData? GetImageData(string productName) => imageDataCache.GetValueOrDefault(productName);
}
