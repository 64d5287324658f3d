/*
 * Lets callers hand over chest conditions as one list.
 */
namespace Tessary.Client.Game.Events.Chests;

public interface IChestConditionsModelDataManipulator
{
    void SetConditions(List<IChestCondition> conditions);
}
