/*
 * Finds a trophy's picture by its id, which doubles as the icon's name.
 */
namespace Tessary.Client.Core.Content.Sprites;

public interface ITrophySpriteResolver
{
    Sprite? GetTrophySprite(string trophyId);
}
