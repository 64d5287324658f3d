/*
 * Puts the icon of the selected spell's resource into the building's bubble when the view is
 * shown.
 */
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Views;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>Marks a building on which the selected spell can be cast.</summary>
public sealed class SetSpellBubbleBehavior(IResourceSpriteResolver sprites, ICityActionStateDataProvider actionState)
    : SetBubbleBehavior
{
    protected override void Show(CityEntityView view)
    {
        // Buildings with disabled interaction get no icon, which matches CastSpellBehavior, where
        // clicks on them are ignored.
        if (actionState.SelectedSpell is { } item && !view.CityEntity.IsInteractionDisabled)
            view.Bubble?.SetIconSprite(sprites.GetSpriteForResource(item.Spell.SpellResourceType), isDesaturated: false);
    }
}
