/*
 * Approves when the player has the ACCEPT_APPLICATIONS permission in the guild; the entity is
 * ignored.
 */
using Tessary.Client.Game.Fellowships;

namespace Tessary.Client.Game.City.Behaviors.Guards;

public sealed class GuildCanManageCandidates(IOwnGuildDataProvider guild) : IBehaviorGuard
{
    public bool IsApproving(ICityEntity? entity) => guild.HasPermission(GuildPermission.ACCEPT_APPLICATIONS);
}
