/*
 * Takes a list of active boost records, which must not be null.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Buildings.Production;

public interface IBoostModelDataManipulator
{
    void SetActiveBoosts(List<ActiveBoostVO> boosts);
}
