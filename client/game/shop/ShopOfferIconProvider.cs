using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

public interface IShopOfferIconProvider
{
    /// <summary>The picture of an offer's button, or one that fits all.</summary>
    /// <param name="key">The offer's id; of one that sells for diamonds, its call to action.</param>
    Sprite? GetShopOfferIcon(string key);
}

public sealed class ShopOfferIconProvider : IShopOfferIconProvider
{
    private const string SHOP_OFFER_IMAGE_FALLBACK_ASSET_NAME = "ui/icons/ui_icon_gift";

    private readonly IBaseSpriteResolver sprites;
    private readonly Dictionary<string, string> spriteNames = [];

    public ShopOfferIconProvider(ISettings settings, IBaseSpriteResolver sprites)
    {
        this.sprites = sprites;
        foreach (var image in settings.LoadOptional<ShopOfferImages>(nameof(ShopOfferImages))?.Images ?? [])
            spriteNames[image.OfferId] = image.OfferSpriteName;
    }

    public Sprite? GetShopOfferIcon(string key) =>
        (spriteNames.TryGetValue(key, out var name) ? sprites.GetOptionalSprite(name) : null)
        ?? sprites.GetOptionalSprite(SHOP_OFFER_IMAGE_FALLBACK_ASSET_NAME);
}
