/*
 * Finds a product's picture by its asset id, first as an illustration and then as a resource icon,
 * and reports an error only if both are missing.
 */
namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class ProductSpriteResolver(IBaseSpriteResolver sprites) : IProductSpriteResolver
{
    public Sprite? GetSpriteForProduct(IEntityProduct product) => GetSpriteForProduct(product.AssetId);

    /// <summary>
    /// For "marble" this tries "ui/production/ui_illustration_goods_marble", then
    /// "ui/icons/ui_icon_res_marble".
    /// </summary>
    public Sprite? GetSpriteForProduct(string productId) =>
        sprites.GetOptionalSprite("ui/production/ui_illustration_goods_" + productId)
        ?? sprites.GetUIIconFromResources(productId)
        ?? MissingSprite.Report("ProductHasNoIcon", $"Product {productId} didn't have an icon in illustrations or ui icons.");

    /// <summary>
    /// An option outside the list, even a negative one, is reported and gives null instead of
    /// throwing.
    /// </summary>
    public Sprite? GetSpriteForEntityProduct(ICityEntityConfig config, int productOption) =>
        config.Production.Products.ElementAtOrDefault(productOption) is { } product
            ? GetSpriteForProduct(product)
            : MissingSprite.Report("ProductOutOfRange", $"Could not get sprite for product {productOption} in entity: {config}");
}
