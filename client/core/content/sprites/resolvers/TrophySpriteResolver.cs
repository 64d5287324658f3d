/*
 * Loads a trophy's icon by its id; a missing icon is reported and becomes the question mark.
 */
namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class TrophySpriteResolver(IBaseSpriteResolver sprites) : ITrophySpriteResolver
{
    public Sprite? GetTrophySprite(string trophyId) => sprites.GetSpriteForName(trophyId);
}
