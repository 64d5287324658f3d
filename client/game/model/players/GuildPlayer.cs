/*
 * Adds an optional guild to a player built from the BasePlayerVO record.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Model.Players;

public class GuildPlayer(BasePlayerVO vo, IGuildInfo? guildInfo) : BasePlayer(vo), IGuildPlayer
{
    public IGuildInfo? GuildInfo => guildInfo;
}
