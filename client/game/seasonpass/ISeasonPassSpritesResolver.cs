/*
 * Looks up the season's sprite for a resource type, with null as a possible result.
 */
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.SeasonPass;

[Unbuilt]
public interface ISeasonPassSpritesResolver
{
    Sprite? GetSeasonResourceSprite(ResourceType type);
}
