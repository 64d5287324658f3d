/*
 * Offers the city's icons for boosts and for street connections; any of them may be null.
 */
using Tessary.Client.Game.City.Streets;

namespace Tessary.Client.Core.Content.Sprites;

public interface ICitySpriteResolver
{
    Sprite? GetUnconnectedIcon(string? connectionStrategyId);

    Sprite? GetGoodProductionBoostIcon();

    Sprite? GetBuildingBoostIcon();

    Sprite? GetConnectionStrategySprite(ConnectionStrategy? strategy);
}
