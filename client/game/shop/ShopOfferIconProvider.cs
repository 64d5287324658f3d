using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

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
