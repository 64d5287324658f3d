namespace Tessary.Client.Game.Inventory.Items;

public interface IUnitHealingItemConfig : IItemConfig;
