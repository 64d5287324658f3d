/*
 * Looks up shop images in a fixed order: the offer's own assets, the configured images, then a
 * default. Each step returns null if it finds nothing, which lets the next one try. Backgrounds
 * have no default, so their result may be null. FromOffer and Configured do the lookups, and the
 * public methods differ in the kind of image they ask for.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Shop.Offers;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Shop;

/// <summary>
/// Finds the images of products. Images from a product's offer come first, then the game's own images, then default images.
/// </summary>
public interface ICashProductsImagesProvider
{
    Sprite? GetSpriteForProduct(ICashShopBrixProduct product);

    /// <summary>A picture of everything that the product contains.</summary>
    Sprite? GetBundleSprite(ICashShopBrixProduct product);

    /// <summary>Null if the product's card in the shop keeps its usual background.</summary>
    Sprite? GetSpriteForBackground(ICashShopBrixProduct product);

    /// <summary>
    /// True only for an image of the product's own; the default gift icon does not count.
    /// </summary>
    bool HasBundleSpriteConfiguration(ICashShopBrixProduct product);
}

public sealed class CashProductsImagesProvider(
    IAllAssetsProvider assets, IBaseSpriteResolver sprites, IShopOfferModelDataProvider offers,
    IOwnPlayerModelDataProvider player,
    ISettings settings) : ICashProductsImagesProvider
{
    /// <summary>
    /// These names are both folder and file name in the offer's assets, so they must match the
    /// assets exactly.
    /// </summary>
    private const string TAG = "offer", BACKGROUNDS = "backgrounds", BUNDLESPRITES = "bundle";
    private const string PACKAGEIMAGE = "package", PACKAGEIMAGE_HUMAN = "packageHumans", PACKAGEIMAGE_ELVES = "packageElves";
    private const string DefaultProductImage = "shop/diamonds_", DefaultBundleImage = "ui/icons/ui_icon_gift";
    /// <summary>
    /// Default product images are numbered from 1 to this value.
    /// </summary>
    private const int DefaultProductImages = 8;

    /// <summary>
    /// Null if the settings do not exist. Then only offer images and defaults are left.
    /// </summary>
    private readonly CashProductsImages? configured = settings.LoadOptional<CashProductsImages>(nameof(CashProductsImages));

    /// <summary>
    /// Every other race gets the human images.
    /// </summary>
    private bool IsElf => player.Race == Race.Elves;

    public Sprite? GetSpriteForProduct(ICashShopBrixProduct product)
    {
        // An image for the player's race beats the general one of the offer, and both beat the
        // configured image. The configured entry uses its race sprites only if it is marked as
        // race-specific.
        var own = FromOffer(product, IsElf ? PACKAGEIMAGE_ELVES : PACKAGEIMAGE_HUMAN)
            ?? FromOffer(product, PACKAGEIMAGE)
            ?? Configured(
                product, data => !data.IsRaceSpecific ? data.SpriteName : IsElf ? data.ElfSpriteName : data.HumanSpriteName);
        if (own is not null)
            return own;
        // Reported only when no own image exists and the position is beyond the numbered defaults.
        // The last default is still returned.
        if (product.Index >= DefaultProductImages)
            ErrorTracking.RecordException("NoProductImageFallbackFound", "No suitable fallback found");
        // Index 0 gives "shop/diamonds_1" and index 7 gives "shop/diamonds_8". Index 8 and above
        // stay at 8.
        return sprites.GetOptionalSprite(DefaultProductImage + Math.Min(product.Index + 1, DefaultProductImages));
    }

    public Sprite? GetBundleSprite(ICashShopBrixProduct product) =>
        OwnBundleSprite(product) ?? sprites.GetOptionalSprite(DefaultBundleImage);

    public Sprite? GetSpriteForBackground(ICashShopBrixProduct product) =>
        FromOffer(product, BACKGROUNDS) ?? Configured(product, data => data.BackgroundSpriteName);

    public bool HasBundleSpriteConfiguration(ICashShopBrixProduct product) => OwnBundleSprite(product) is not null;

    /// <summary>
    /// Shared by GetBundleSprite and HasBundleSpriteConfiguration, so that both agree on what
    /// counts as an own image.
    /// </summary>
    private Sprite? OwnBundleSprite(ICashShopBrixProduct product) =>
        FromOffer(product, BUNDLESPRITES) ?? Configured(product, data => data.BundleSpriteName);

    // An offer may bring its own images, in an asset bundle that is named after the offer.
    private Sprite? FromOffer(ICashShopBrixProduct product, string kind)
    {
        // For the kind "bundle" and the product "p1", the path is "bundle/bundle#p1".
        var path = $"{kind}/{kind}#{product.ProductId}";
        // The manifest is checked first, so an offer without this image is not asked to load it.
        return offers.GetOfferByOfferId(product.OfferId) is { } offer && assets.IsAssetInManifest(path, offer.OfferId, TAG)
            ? assets.GetSpriteIfAvailable(path, offer.OfferId, TAG)
            : null;
    }

    /// <summary>
    /// A product without an entry, or an entry with an empty path, gives null, so the caller goes
    /// on to its default.
    /// </summary>
    private Sprite? Configured(ICashShopBrixProduct product, Func<CashShopProductImageData, string> pathOf) =>
        configured?.GetImageData(product.ProductId) is { } data && pathOf(data) is { Length: > 0 } path
            ? sprites.GetOptionalSprite(path)
            : null;
}
