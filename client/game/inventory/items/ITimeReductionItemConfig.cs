/*
 * Carries the seconds that the item tooltip formats as a time benefit.
 */
namespace Tessary.Client.Game.Inventory.Items;

public interface ITimeReductionItemConfig : IItemConfig
{
    int Seconds { get; }
}
