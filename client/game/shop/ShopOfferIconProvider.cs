using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

public interface IShopOfferIconProvider
{
    /// <summary>The picture of an offer's button, or one that fits all.</summary>
    /// <param name="key">The offer's id; of one that sells for diamonds, its call to action.</param>
    Sprite? GetShopOfferIcon(string key);

    /// <summary>What is offered, as a key to translate, if that is known.</summary>
    /// <inheritdoc cref="GetShopOfferIcon"/>
    string? GetShopOfferTitleKey(string key);
}

public sealed class ShopOfferIconProvider : IShopOfferIconProvider
{
    private const string SHOP_OFFER_IMAGE_FALLBACK_ASSET_NAME = "ui/icons/ui_icon_gift";

    private readonly IBaseSpriteResolver sprites;
    private readonly Dictionary<string, ShopOfferImageData> images = [];

    public ShopOfferIconProvider(ISettings settings, IBaseSpriteResolver sprites)
    {
        this.sprites = sprites;
        foreach (var image in settings.LoadOptional<ShopOfferImages>(nameof(ShopOfferImages))?.Images ?? [])
            images[image.OfferId] = image;
    }

    public Sprite? GetShopOfferIcon(string key) =>
        (images.TryGetValue(key, out var image) ? sprites.GetOptionalSprite(image.OfferSpriteName) : null)
        ?? sprites.GetOptionalSprite(SHOP_OFFER_IMAGE_FALLBACK_ASSET_NAME);

    public string? GetShopOfferTitleKey(string key) => images.GetValueOrDefault(key)?.TitleKey;
}
