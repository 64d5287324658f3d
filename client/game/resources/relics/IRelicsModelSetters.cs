/*
 * Write side of the relic data: one call passes in the boosted goods, the other the player's
 * relics.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Resources.Relics;

public interface IRelicsModelSetters
{
    void UpdateRelicBoosts(List<RelicBoostGoodVO> boosts);

    void UpdateRelics(List<RelicVO> relics);
}
