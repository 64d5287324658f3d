namespace Tessary.Client.Core.Content.Sprites;

public interface IProductSpriteResolver
{
    Sprite? GetSpriteForProduct(IEntityProduct product);

    /// <summary>Its illustration, or else the icon of the resource of that name.</summary>
    Sprite? GetSpriteForProduct(string productId);

    /// <summary>The option is a place among the building's products, counted from 0.</summary>
    Sprite? GetSpriteForEntityProduct(ICityEntityConfig config, int productOption);
}
