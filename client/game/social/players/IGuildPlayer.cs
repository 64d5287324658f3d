/*
 * Extends a player with a fellowship, null for a player without one.
 */
namespace Tessary.Client.Game.Social.Players;

public interface IGuildPlayer : IBasePlayer
{
    IGuildInfo? GuildInfo { get; }
}
