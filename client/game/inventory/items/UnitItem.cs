using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that gives the player new troops.</summary>
public interface IUnitItem : IInstantItem
{
    /// <summary>The number of squads.</summary>
    int Stacks { get; }
}

public sealed class UnitItem(InventoryItemVO vo, IUnitItemConfig config) : InstantItem(vo, config), IUnitItem
{
    public override InstantItemType InstantItemType => InstantItemType.UNITS;

    public override bool IsUsableFromInventory => true;

    public override int ChangedAt => 0;

    public int Stacks => config.Squads;

    protected override double Strength => Stacks;
}
