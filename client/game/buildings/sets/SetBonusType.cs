/*
 * Kinds of set bonus; SetBuilding sums the factors of MULTIPLE bonuses.
 */
namespace Tessary.Client.Game.Buildings.Sets;

public enum SetBonusType
{
    SELF,
    MULTIPLE,
    RESOURCE,
}
