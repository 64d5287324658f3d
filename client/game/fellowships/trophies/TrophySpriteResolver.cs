/*
 * Finds the picture of a trophy by using the trophy's id, unchanged, as the sprite name. A sprite
 * therefore has to be named exactly like the id.
 */
using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Game.Fellowships.Trophies;

public interface ITrophySpriteResolver
{
    Sprite? GetTrophySprite(string trophyId);
}

public sealed class TrophySpriteResolver(IBaseSpriteResolver sprites) : ITrophySpriteResolver
{
    public Sprite? GetTrophySprite(string trophyId) => sprites.GetSpriteForName(trophyId);
}
