using Tessary.Client.Core.Content.Sprites;
using Tessary.Client.Game.Buildings.Effects;

namespace Tessary.Client.Game.Inventory.Spells;

public interface ISpellSpriteResolver
{
    Sprite? GetSpriteForSpell(ISpell spell);

    /// <summary>Returns the icon of what the spell increases, such as supplies; null if there is none.</summary>
    Sprite? GetEffectSpriteForSpell(ISpell spell);
}

public sealed class SpellSpriteResolver(IBaseSpriteResolver sprites, IEffectConfigModelDataProvider effects)
    : ISpellSpriteResolver
{
    private static readonly Dictionary<EffectActionName, string> EffectIcons = new()
    {
        [EffectActionName.SUPPLY_PRODUCTION_BOOST_SPELL] = "ui_icon_res_supplies",
        [EffectActionName.NEIGHBOURLY_HELP_PRODUCTION_BOOST_SPELL] = "ui_icon_culturelevel_0",
        [EffectActionName.GOOD_PRODUCTION_BOOST_SPELL] = "ui_good-overview-icon",
        [EffectActionName.KNOWLEDGE_BOOST_EFFECT] = "ui_icon_res_knowledge_points",
    };

    public Sprite? GetSpriteForSpell(ISpell spell) => sprites.GetSpriteWithErrorTracking("ui/spells/ui_res_" + spell.Id);

    public Sprite? GetEffectSpriteForSpell(ISpell spell) =>
        effects.GetEffectConfigById(spell.EffectConfigId) is { EffectName: { } action }
            && EffectIcons.TryGetValue(action, out var icon)
            ? sprites.GetSpriteForName(icon)
            : null;
}
