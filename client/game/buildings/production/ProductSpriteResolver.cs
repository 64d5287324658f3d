using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Content.Sprites.Resolvers;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Production;

public interface IProductSpriteResolver
{
    Sprite? GetSpriteForProduct(IEntityProduct product);

    /// <summary>Returns the product's illustration, or else the icon of the resource with the same name.</summary>
    Sprite? GetSpriteForProduct(string productId);

    /// <summary>Returns the picture of a building's product. The first product is number 0.</summary>
    Sprite? GetSpriteForEntityProduct(ICityEntityConfig config, int productOption);
}

public sealed class ProductSpriteResolver(IBaseSpriteResolver sprites) : IProductSpriteResolver
{
    public Sprite? GetSpriteForProduct(IEntityProduct product) => GetSpriteForProduct(product.AssetId);

    public Sprite? GetSpriteForProduct(string productId) =>
        sprites.GetOptionalSprite("ui/production/ui_illustration_goods_" + productId)
        ?? sprites.GetUIIconFromResources(productId)
        ?? MissingSprite.Report("ProductHasNoIcon", $"Product {productId} didn't have an icon in illustrations or ui icons.");

    public Sprite? GetSpriteForEntityProduct(ICityEntityConfig config, int productOption) =>
        config.Production.Products.ElementAtOrDefault(productOption) is { } product
            ? GetSpriteForProduct(product)
            : MissingSprite.Report("ProductOutOfRange", $"Could not get sprite for product {productOption} in entity: {config}");
}
