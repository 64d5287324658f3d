/*
 * Adds no members; the item tooltip matches on this type to show no benefits.
 */
namespace Tessary.Client.Game.Inventory.Items;

public interface IEvolveItemConfig : IItemConfig;
