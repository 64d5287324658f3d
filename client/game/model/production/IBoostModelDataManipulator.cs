/*
 * Write side for the active boosts that IBoostModelGetter reads, fed from API records.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Production;

public interface IBoostModelDataManipulator
{
    void SetActiveBoosts(List<ActiveBoostVO> boosts);
}
