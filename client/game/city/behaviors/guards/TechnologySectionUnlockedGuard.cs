/*
 * Approves once the player's technology section index is sectionNumber or higher; the entity is
 * ignored.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class TechnologySectionUnlockedGuard(int sectionNumber, IOwnPlayerModelDataProvider player) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => player.TechnologySectionIndex >= sectionNumber;
}
