/*
 * Stores a tournament province's rewards and the player's squad size in one call, so that the two
 * belong together.
 */
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.WorldMap.Encounters;

public interface ITournamentProvinceModelSetters
{
    void SetData(IReadOnlyList<IReward> rewards, int playerSquadSize);
}
