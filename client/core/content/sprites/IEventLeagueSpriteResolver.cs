using Tessary.Client.Game.Events.Leagues;

namespace Tessary.Client.Core.Content.Sprites;

public interface IEventLeagueSpriteResolver
{
    /// <summary>Null, after a report, for a league that is not described.</summary>
    IEventLeagueSprites? GetLeagueSpriteConfig(int league);
}
