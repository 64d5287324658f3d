/*
 * Shows the spell effect on the bubble at once, then checks the building again at each effects
 * update, and clears the effect on Hide.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.City.Behaviors.Enter;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Inventory.Spells;

/// <summary>Shows that a spell is active on the building.</summary>
public sealed class SetSpellEffectBubbleBehavior(ISpellsModelDataProvider spells, EffectsModelUpdatedSignal effectsUpdated)
    : AbstractEnterBehavior
{
    protected override void Show(CityEntityView view)
    {
        view.Bubble?.ShowSpellEffect();
        // The bubble may be gone when the signal arrives, so each call looks it up again through
        // OrNull.
        Subscribe(effectsUpdated, () =>
        {
            if (spells.HasActiveSpells(view.CityEntity))
                view.Bubble.OrNull()?.ShowSpellEffect();
            else
                view.Bubble.OrNull()?.ClearSpellEffect();
        });
    }

    protected override void Hide(CityEntityView view) => view.Bubble.OrNull()?.ClearSpellEffect();
}
