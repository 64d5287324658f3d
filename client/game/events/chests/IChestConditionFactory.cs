/*
 * Turns a chest condition record from the API into an IChestCondition.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Events.Chests;

public interface IChestConditionFactory
{
    IChestCondition CreateFromVO(ChestConditionVO vo);
}
