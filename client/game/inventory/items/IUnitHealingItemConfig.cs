namespace Tessary.Client.Game.Inventory.Items;

public interface IUnitHealingItemConfig : IItemConfig
{
    /// <summary>The share of the squad that it brings back.</summary>
    float HealingRate { get; }
}
