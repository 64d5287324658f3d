/*
 * Names the kinds of bonus that ISetBonus.Type can report.
 */
namespace Tessary.Client.Game.Trade.Sets;

public enum SetBonusType
{
    SELF,
    MULTIPLE,
    RESOURCE,
}
