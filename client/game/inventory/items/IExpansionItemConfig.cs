/*
 * Marks land items by type alone, so the item tooltip shows no benefits.
 */
namespace Tessary.Client.Game.Inventory.Items;

public interface IExpansionItemConfig : IItemConfig;
