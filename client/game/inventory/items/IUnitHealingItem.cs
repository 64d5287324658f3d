namespace Tessary.Client.Game.Inventory.Items;

/// <summary>Revives a part of a wounded squad.</summary>
public interface IUnitHealingItem : IInstantItem
{
    bool IsUsable { get; set; }

    float HealingRate { get; }
}
