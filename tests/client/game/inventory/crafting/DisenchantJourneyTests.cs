using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Crafting;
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
        var (amount, config) = (item.Amount, item.ItemConfig);

        mayor.Get<DisenchantItemCommand>().Execute(item);
        var fragments = mayor.Has(ResourceType.SPELL_FRAGMENT);
        mayor.Client.Restart();
        mayor.Player.Reach(GameStateId.City);

        mayor.Client.RunUntil(() => mayor.Get<IInventoryDataProvider>().GetInstantItems().Count > 0);
        Assert.Equal(
            (amount - 1, fragments),
            (mayor.Get<IInventoryDataProvider>().GetInstantItemAmount(config), mayor.Has(ResourceType.SPELL_FRAGMENT)));
    }
}
