using Tessary.Client.Game.Inventory.InstantItems;

namespace Tessary.Client.Game.Army.Battles;

public sealed class UnitInstantHealingItemConfiguration : QuorConfigurationMapping
{
    protected override void BindCommands()
    {
        Command<OpenUnitInstantHealingWindowCommand>().To((UnitInstantHealingItemController c) => c.OpenHealingWindow);
        Command<UseInitHealingInstantItemCommand>().To((UnitInstantHealingItemController c) => c.UseInstantHealingItem);
    }
}
