/*
 * Extends a base player with guild info, which may be null.
 */
namespace Tessary.Client.Game.Model.Players;

public interface IGuildPlayer : IBasePlayer
{
    IGuildInfo? GuildInfo { get; }
}
