using Tessary.Api.Records;

namespace Tessary.Client.Game.Inventory.Items;

/// <summary>An item that revives some of the units that a squad has lost.</summary>
public interface IUnitHealingItem : IInstantItem
{
    bool IsUsable { get; set; }

    float HealingRate { get; }
}

public class UnitHealingItem(InventoryItemVO vo, IUnitHealingItemConfig config) : InstantItem(vo, config), IUnitHealingItem
{
    public override InstantItemType InstantItemType => InstantItemType.UNIT_HEALING;

    public override int ChangedAt => 0;

    public bool IsUsable { get; set; } = true;

    public float HealingRate => config.HealingRate;

    protected override double Strength => HealingRate;
}
