/*
 * `Enter` clears the selection, closes all dialogs and lets the camera move, so a drag pans the
 * map and only a tap reaches a building. Inventory updates refresh the buildings and check how
 * many of the selected spell are left. When none are left, the cancel signal makes the controller
 * end the mode.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>A tap casts the selected spell on a building.</summary>
public sealed class CityMapInteractionCastSpell(
    ICityActionStateModelSetter selection, ICityActionStateDataProvider actionState,
    CloseAllDialogsNonAnimatedCommand closeAllDialogs, InventoryUpdatedSignal inventoryUpdated,
    CancelCityModeSignal.Trigger goBack)
    : AbstractSelectEntityInteraction<ISpellItem, ValueTuple>
{
    public override void Enter(ISpellItem spell, ValueTuple nothing)
    {
        base.Enter(spell, nothing);
        DeselectEntity();
        closeAllDialogs.Execute();
        Camera.IsInputAllowed = true;

        // Ends the mode when the player has used up the selected spell.
        Subscribe(inventoryUpdated, () =>
        {
            MapView.UpdateBehaviors(CityActionState.SPELL);
            // Also true if no spell is selected. Going from 2 to 1 keeps the mode, and going from
            // 1 to 0 ends it.
            if (actionState.SelectedSpell is not { Amount: > 0 })
                goBack.Fire();
        });
    }

    public override void Exit()
    {
        // Ends the inventory subscription before the spell is cleared.
        base.Exit();
        selection.SelectedSpell = null;
    }

    public override bool PicksByPicture(ICityEntity? onCell) => true;

    public override void HandleJustReleased(ICityEntity? entity)
    {
        base.HandleJustReleased(entity);
        // A movement of more than 1/30 of the screen height is a drag. On a screen 1080 pixels
        // high, that is 36 pixels.
        if (entity is not null && !HasPanned())
            MapView.ExecuteSelectBehavior(entity);
    }
}
