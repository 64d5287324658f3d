/*
 * Finds a tournament background by the type of resource; it may be null.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Content.Sprites;

public interface ITournamentSpriteResolver
{
    Sprite? GetTournamentNoProvincesBackground(ResourceType type);
}
