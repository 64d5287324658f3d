/*
 * Holds the loaded pictures of one league, each of which can be null.
 */
namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueSprites
{
    Sprite? CircleFull { get; }

    Sprite? Decoration { get; }

    Sprite? Banner { get; }
}

public sealed record EventLeagueSprites(Sprite? Banner, Sprite? Decoration, Sprite? CircleFull) : IEventLeagueSprites;
