/*
 * Builds the names of the cauldron's sprites and loads them. Windows and backgrounds depend on the
 * player's race, so the names are put together from the race and, for the tab, the cauldron's
 * state. Load takes the cauldron's own sprites from one asset bundle, while the witch portrait,
 * effect icons and cauldron icon come from other resolvers. The results can be null, so callers
 * have to cope with a missing sprite.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Spire.Cauldron;

public interface ICauldronSpriteResolver
{
    Sprite? GetWitchIconForCurrentPlayer();

    Sprite? GetWitchPortraitForCurrentPlayer();

    Sprite? GetIconForIngredient(string ingredientId);

    /// <summary>The left and right half of the background. Null unless the cauldron is idle, brewing or studying.</summary>
    (Sprite? First, Sprite? Second) GetBackgroundsAccordingToCauldronState(CauldronState state);

    Sprite? GetBrewingWindowBackground();

    Sprite? GetStudyingWindowBackground();

    Sprite? GetPotionEffectIcon(string? iconId);

    Sprite? GetCauldronIcon();
}

public sealed class CauldronSpriteResolver(
    IBaseSpriteResolver sprites,
    IAllAssetsProvider assets,
    IQuestSpriteResolver quests,
    IOwnPlayerModelDataProvider player,
    IEffectSpriteResolver effects) : ICauldronSpriteResolver
{
    private const string Background = SpriteProviderConstants.BACKGROUND_PREFIX + "cauldron";

    /// <summary>
    /// The icon and the portrait are the same sprite.
    /// </summary>
    public Sprite? GetWitchIconForCurrentPlayer() => GetWitchPortraitForCurrentPlayer();

    public Sprite? GetWitchPortraitForCurrentPlayer() => quests.GetQuestGiverPortrait($"{player.Race}_witch");

    public Sprite? GetIconForIngredient(string ingredientId) => Load(SpriteProviderConstants.ICON_PREFIX + ingredientId);

    /// <summary>
    /// The D format writes the state as its number, so Brewing gives a name ending in "_state2_01"
    /// for the left half and "_state2_02" for the right. Reordering CauldronState would therefore
    /// ask for the wrong sprites. For other states the default is a pair of nulls.
    /// </summary>
    public (Sprite? First, Sprite? Second) GetBackgroundsAccordingToCauldronState(CauldronState state) =>
        state is CauldronState.Idle or CauldronState.Brewing or CauldronState.Studying
            ? (Load($"{Background}_{player.Race}_state{state:D}_01"), Load($"{Background}_{player.Race}_state{state:D}_02"))
            : default;

    public Sprite? GetBrewingWindowBackground() => Load($"{Background}_{player.Race}");

    /// <summary>
    /// The suffix "effects" follows the shared prefix directly, without an underscore, unlike the
    /// race after it.
    /// </summary>
    public Sprite? GetStudyingWindowBackground() => Load($"{Background}effects_{player.Race}");

    public Sprite? GetPotionEffectIcon(string? iconId) => effects.GetSpriteForEffectMetaData(iconId);

    public Sprite? GetCauldronIcon() => sprites.GetUiIcon("ui_icon_cauldron");

    private Sprite? Load(string name) => assets.GetUISprite(name, "cauldron_ui");
}
