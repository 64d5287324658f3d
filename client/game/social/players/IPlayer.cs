/*
 * Extends a player with a city name and fellowship, both optional.
 */
namespace Tessary.Client.Game.Social.Players;

public interface IPlayer : IBasePlayer
{
    string? CityName { get; }

    IGuildInfo? GuildInfo { get; }
}
