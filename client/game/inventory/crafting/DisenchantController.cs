/*
 * Applies each disenchantment to the local stock and inventory at once and gathers the matching
 * requests in UnsentDisenchantments. DisenchantItem passes this controller to the item, whose
 * handler method takes away one unit and records it; the fragments are credited afterwards. The
 * bus subscriptions decide when the gathered requests go out as one message.
 */
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory.Items;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Inventory.Crafting;

/// <summary>Turns items into spell fragments. The server is told only when the player leaves the inventory or the app.</summary>
public sealed class DisenchantController(
    UnsentDisenchantments unsent, ICraftingDataProvider crafting, IResourceModelFaker stock, IInventoryModelSetter inventory,
    IDialogModelDataProvider dialogs, ResourceRefreshCommand refreshResources, DialogClosedSignal dialogClosed,
    DialogOpenedSignal dialogOpened, AppEnteredBackgroundSignal enteredBackground, AppEnteredForegroundSignal enteredForeground)
    : QuorController, IItemHandler
{
    public void DisenchantItem(IInventoryItem item)
    {
        item.ApplyOn(this);
        // Rounded for each item, with halves going to the even number: 10 fragments at a factor of
        // 1.25 give 12, and two such items 24, not 25. The same number goes to both calls below,
        // which keeps the shown stock equal to the recorded sum.
        var fragments = crafting.GetSpellFragmentValue(item);
        unsent.AddFragments(fragments);
        stock.AddResource(ResourceType.SPELL_FRAGMENT, fragments);
    }

    /// <summary>
    /// A spell is counted both as a resource and as an inventory item, so both amounts must fall
    /// together.
    /// </summary>
    public void HandleSpell(ISpellItem item)
    {
        stock.DeductResource(item.Spell.SpellResourceType, 1);
        inventory.ReduceSpellAmount(item, 1);
        unsent.AddSpell(item.Spell.Id);
    }

    public void HandleInstantItem(IInstantItem item) => TakeItem(item);

    public void HandleBuildingItem(ICityEntityItem item) => TakeItem(item);

    public void HandleRewardSelectionKitItem(IRewardSelectionKitItem item) => TakeItem(item);

    protected override void SubscribeToBus()
    {
        Subscribe(dialogClosed, window =>
        {
            if (window.Dialog == DialogConstants.Inventory)
                SendDisenchantRequests();
        });
        Subscribe(dialogOpened, window =>
        {
            // A modal dialog lies over the inventory without ending the visit, so gathering goes
            // on.
            if (!window.Dialog.IsModal && dialogs.HasOpenDialog(DialogConstants.Inventory))
                SendDisenchantRequests();
        });
        Subscribe(enteredBackground, SendDisenchantRequests);
        Subscribe(enteredForeground, () =>
        {
            if (crafting.IsDisenchanting && dialogs.CurrentOpenedDialog?.DialogName == DialogConstants.Inventory.Name)
                refreshResources.Execute();
        });
    }

    private void TakeItem(IInventoryItem item)
    {
        inventory.ReduceItemAmount(item, 1);
        unsent.AddItem(item.Id);
    }

    private void SendDisenchantRequests()
    {
        // Without gathered requests, no message is sent.
        if (unsent.Take() is { Length: > 0 } requests)
            MessageBus.SendBackendMessage(requests);
    }
}
