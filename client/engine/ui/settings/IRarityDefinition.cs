namespace Tessary.Client.Engine.Ui.Settings;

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

    /// <summary>Of the rarity's name.</summary>
    string TranslationKey { get; }
}
