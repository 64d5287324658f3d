/*
 * Separates the look of a rarity into an interface that can only be read and a class whose
 * properties can be set only during initialization. The banner and both card sprites may be null,
 * so code that shows them must cope with a missing picture.
 */
namespace Tessary.Client.Game.Inventory;

/// <summary>How items of one rarity look.</summary>
public interface IRarityDefinition
{
    Color BannerColor { get; }

    Color FontColor { get; }

    Color CircleColor { get; }

    Color ShopResourceInfoColor { get; }

    Sprite? Banner { get; }

    Sprite? CraftingSlotCard { get; }

    Sprite? DisabledCraftingSlotCard { get; }

    /// <summary>The translation key of the rarity's name.</summary>
    string TranslationKey { get; }
}

public sealed class RarityDefinition : IRarityDefinition
{
    public Color BannerColor { get; init; }

    public Color FontColor { get; init; }

    public Color CircleColor { get; init; }

    public Color ShopResourceInfoColor { get; init; }

    public Sprite? Banner { get; init; }

    public Sprite? CraftingSlotCard { get; init; }

    public Sprite? DisabledCraftingSlotCard { get; init; }

    public string TranslationKey { get; init; } = "";
}
