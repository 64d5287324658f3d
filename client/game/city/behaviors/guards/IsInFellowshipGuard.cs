/*
 * Approves while the player is in a guild, whatever the entity.
 */
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class IsInFellowshipGuard(IOwnGuildDataProvider guild) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.IsInGuild;
}
