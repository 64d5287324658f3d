/*
 * Adds a fellowship to a player. The caller supplies it separately from the player's record.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Players;

public interface IGuildPlayer : IBasePlayer
{
    IGuildInfo? GuildInfo { get; }
}

public class GuildPlayer(BasePlayerVO vo, IGuildInfo? guildInfo) : BasePlayer(vo), IGuildPlayer
{
    public IGuildInfo? GuildInfo => guildInfo;
}
