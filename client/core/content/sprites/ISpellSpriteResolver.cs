using Tessary.Client.Game.Inventory.Spells;

namespace Tessary.Client.Core.Content.Sprites;

public interface ISpellSpriteResolver
{
    Sprite? GetSpriteForSpell(ISpell spell);

    /// <summary>The icon of what the spell raises; most spells have none.</summary>
    Sprite? GetEffectSpriteForSpell(ISpell spell);
}
