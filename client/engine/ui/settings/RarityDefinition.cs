/*
 * Carries the look of one rarity as plain data that can be set only during initialisation. Sprites
 * that are not set stay null, whereas the translation key falls back to an empty string.
 */
namespace Tessary.Client.Engine.Ui.Settings;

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
