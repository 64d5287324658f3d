using Tessary.Api.Records;

namespace Tessary.Client.Game.Social.Players;

/// <param name="guildInfo">The player's fellowship. The fellowship in <paramref name="vo"/> is ignored.</param>
public class Player(PlayerVO vo, IGuildInfo? guildInfo = null) : BasePlayer(vo), IPlayer
{
    public string? CityName => vo.city_name;

    public IGuildInfo? GuildInfo => guildInfo;
}
