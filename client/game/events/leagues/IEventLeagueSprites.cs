/*
 * Gives read access to one league's pictures, each possibly null.
 */
namespace Tessary.Client.Game.Events.Leagues;

public interface IEventLeagueSprites
{
    Sprite? CircleFull { get; }

    Sprite? Decoration { get; }

    Sprite? Banner { get; }
}
