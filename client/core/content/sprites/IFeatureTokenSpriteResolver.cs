/*
 * Finds the icon of an event's feature token, or null.
 */
using Tessary.Client.Game.Events;

namespace Tessary.Client.Core.Content.Sprites;

public interface IFeatureTokenSpriteResolver
{
    Sprite? GetIconForToken(FeatureToken token);
}
