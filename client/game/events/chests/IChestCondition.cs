/*
 * Ties a condition to a chest through the chest's id.
 */
namespace Tessary.Client.Game.Events.Chests;

public interface IChestCondition
{
    string ChestId { get; }
}
