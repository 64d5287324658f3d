/*
 * Carries the points that the item tooltip shows as a times amount.
 */
namespace Tessary.Client.Game.Inventory.Items;

public interface IKnowledgePointItemConfig : IItemConfig
{
    int KnowledgePoints { get; }
}
