namespace Tessary.Client.Game.Shop;

/// <summary>What products look like: as their offer brings along, else as the client knows them, else as any product.</summary>
public interface ICashProductsImagesProvider
{
    Sprite? GetSpriteForProduct(ICashShopBrixProduct product);

    /// <summary>Of all that comes with it.</summary>
    Sprite? GetBundleSprite(ICashShopBrixProduct product);

    /// <summary>Null for the card's own.</summary>
    Sprite? GetSpriteForBackground(ICashShopBrixProduct product);

    bool HasBundleSpriteConfiguration(ICashShopBrixProduct product);
}
