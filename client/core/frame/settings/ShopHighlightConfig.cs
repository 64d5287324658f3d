/*
 * Holds a shop product's id from the "ShopHighlightConfig" record, empty unless the record sets
 * one.
 */
namespace Tessary.Client.Core.Frame.Settings;

public sealed class ShopHighlightConfig
{
    public string MostPopularShopProductId { get; init; } = "";
}
