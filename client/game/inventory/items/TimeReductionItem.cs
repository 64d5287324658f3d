/*
 * Takes the seconds from its config and uses them as Strength, so longer reductions come first
 * among time items of equal rarity.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that shortens a running timer.</summary>
public interface ITimeReductionItem : IInstantItem
{
    int Seconds { get; }
}

public sealed class TimeReductionItem(InventoryItemVO vo, ITimeReductionItemConfig config)
    : InstantItem(vo, config), ITimeReductionItem
{
    public override InstantItemType InstantItemType => InstantItemType.TIME_REDUCTION;

    public int Seconds => config.Seconds;

    protected override double Strength => Seconds;
}
