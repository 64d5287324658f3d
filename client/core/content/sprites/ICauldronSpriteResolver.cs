/*
 * Picks the pictures for the spire's cauldron: the witch, the ingredients, the potion effects and
 * the window backgrounds. Each lookup may return null, so a caller must cope with a missing
 * picture.
 */
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Core.Content.Sprites;

public interface ICauldronSpriteResolver
{
    Sprite? GetWitchIconForCurrentPlayer();

    Sprite? GetWitchPortraitForCurrentPlayer();

    Sprite? GetIconForIngredient(string ingredientId);

    /// <summary>Only an idle, brewing or studying cauldron has them.</summary>
    (Sprite? First, Sprite? Second) GetBackgroundsAccordingToCauldronState(CauldronState state);

    Sprite? GetBrewingWindowBackground();

    Sprite? GetStudyingWindowBackground();

    Sprite? GetPotionEffectIcon(string? iconId);

    Sprite? GetCauldronIcon();
}
