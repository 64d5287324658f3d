using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Shop;

public interface IShopOfferIconProvider
{
    /// <summary>The picture for an offer's button.</summary>
    /// <param name="key">The offer's id, or "inGameOffer" for every offer that is paid in diamonds.</param>
    Sprite? GetShopOfferIcon(string key);

    /// <summary>The key for translating the offer's title, or null if the offer has no title.</summary>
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
