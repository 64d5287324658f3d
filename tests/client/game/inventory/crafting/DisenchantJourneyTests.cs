/*
 * Checks that disenchanting takes apart the intended item and that the result lasts. The tests
 * open the inventory of an advanced world, disenchant by command or through the buttons on the
 * cards, and compare amounts taken beforehand with those afterwards. Two of them deal with cards
 * that come to show a different item while the player is still acting, so they hold on to the item
 * or the screen position instead of trusting the card.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Crafting;
using Tessary.Client.Game.Inventory.Window;
using Tessary.Client.Game.Resources;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class DisenchantJourneyTests
{
    [Fact]
    public void What_was_disenchanted_stays_so_when_the_player_quits_with_the_inventory_open()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.Client.RunUntil(() => mayor.Get<IInventoryDataProvider>().GetInstantItems().Count > 0);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory);
        mayor.Client.Host.RunFor(2);
        var item = mayor.Get<IInventoryDataProvider>().GetInstantItems()[0];
        // The amount is copied before the command changes it, and the config serves to find the
        // item again after the restart, when the old objects no longer count.
        var (amount, config) = (item.Amount, item.ItemConfig);

        mayor.Get<DisenchantItemCommand>().Execute(item);
        // Read straight after the command, without letting the client run, so the restart follows
        // at once. The new session has to arrive at the same fragments and one item fewer.
        var fragments = mayor.Has(ResourceType.SPELL_FRAGMENT);
        mayor.Client.Restart();
        mayor.Player.Reach(GameStateId.City);

        mayor.Client.RunUntil(() => mayor.Get<IInventoryDataProvider>().GetInstantItems().Count > 0);
        Assert.Equal(
            (amount - 1, fragments),
            (mayor.Get<IInventoryDataProvider>().GetInstantItemAmount(config), mayor.Has(ResourceType.SPELL_FRAGMENT)));
    }

    [Fact]
    public void An_item_that_was_asked_about_is_the_one_that_is_taken_apart()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var inventory = mayor.Get<IInventoryDataProvider>();
        // The crafting data has to be there too, because the crafting provider is asked below
        // which items need a confirmation.
        mayor.Client.RunUntil(() => inventory.GetInstantItems().Count > 0 && mayor.Get<ICraftingDataProvider>().HasCraftingData);
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory, DialogConstants.InventoryInstantScrollView);
        mayor.Get<ICraftingModelSetter>().SetDisenchantingMode(true);
        mayor.Client.Host.RunFor(2);
        var cards = mayor.Client.Stage.Scenes.FindAll<InventoryInstantSlotView>().Where(card => card.Node.IsActiveInHierarchy)
            .ToArray();
        // Not the first card, whose item is about to vanish, and one whose item brings up the
        // confirmation popup.
        var card = Array.Find(cards,
            each => each != cards[0] && mayor.Get<ICraftingDataProvider>().ShouldShowDisenchantConfirmationWindow(each.Item))!;
        var asked = (IInstantItem)card.Item;
        var amount = asked.Amount;
        mayor.Client.Host.Click(
            card.Node.GetInChildren<DisenchantButton>(includeInactive: true)!.Node.GetInChildren<Button>()!.Node);
        mayor.Player.See(DialogConstants.DisenchantConfirmationPopup);

        // The first item goes, and the cards show their neighbours.
        var first = (IInstantItem)cards[0].Item;
        // Reducing by the full amount removes the item while the popup is open.
        mayor.Get<IInventoryModelSetter>().ReduceItemAmount(first, first.Amount);
        // Accepting makes sense just when the card shows something else: a popup that read the
        // item from its card would now take apart the wrong one.
        mayor.Player.Until(() => card.Item.Subtype != asked.Subtype);
        mayor.Player.Click("acceptButton");

        mayor.Player.Until(() => inventory.GetInstantItemAmount(asked.ItemConfig) == amount - 1);
    }

    [Fact]
    public void One_click_too_many_on_the_last_piece_takes_no_other_item_apart()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        mayor.Get<OpenDialogCommand>().Execute(DialogConstants.Inventory, DialogConstants.InventoryInstantScrollView);
        mayor.Player.Click("enterButton");
        mayor.Client.Host.RunFor(1);
        var cards = mayor.Client.Stage.Scenes.FindAll<InventoryInstantSlotView>();
        // An item that needs no confirmation, so that every tap acts directly and no popup gets in
        // the way.
        var card = cards.Find(each => !mayor.Get<ICraftingDataProvider>().ShouldShowDisenchantConfirmationWindow(each.Item))!;
        // The total of the other items, which has to be what is left once this card's item is used
        // up.
        var others = mayor.Get<IInventoryDataProvider>().GetInstantItems().Sum(item => item.Amount) - card.Item.Amount;
        // Fixed before the first tap, so the last one lands on the same spot even if a neighbour
        // has moved there.
        var place = card.Node.GetInChildren<DisenchantButton>()!.Node.WorldRect.Center;

        // One tap more than there are pieces: with 3 pieces it taps 4 times, and the fourth must
        // not cost a neighbour a piece.
        for (var clicks = card.Item.Amount + 1; clicks > 0; clicks--)
        {
            mayor.Client.Host.Tap(place);
            mayor.Client.Host.RunFor(0.15);
        }

        Assert.Equal(others, mayor.Get<IInventoryDataProvider>().GetInstantItems().Sum(item => item.Amount));
    }
}
