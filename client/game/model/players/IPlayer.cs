/*
 * Extends a base player with a city name and guild info, either of which may be null.
 */
namespace Tessary.Client.Game.Model.Players;

public interface IPlayer : IBasePlayer
{
    string? CityName { get; }

    IGuildInfo? GuildInfo { get; }
}
