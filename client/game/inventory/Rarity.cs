/*
 * Numbers the rarities from 1, so the default value 0 has no name.
 */
namespace Tessary.Client.Game.Inventory;

public enum Rarity
{
    Basic = 1,
    Common,
    Rare,
    Epic,
    Legendary,
}
