using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

public sealed class TimeReductionItem(InventoryItemVO vo, ITimeReductionItemConfig config)
    : InstantItem(vo, config), ITimeReductionItem
{
    public override InstantItemType InstantItemType => InstantItemType.TIME_REDUCTION;

    public int Seconds => config.Seconds;

    protected override double Strength => Seconds;
}
