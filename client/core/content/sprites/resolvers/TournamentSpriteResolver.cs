/*
 * Loads a tournament background whose bundle and sprite share one name, "province_" plus the
 * resource's name, so both must be named alike.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class TournamentSpriteResolver(IAllAssetsProvider assets) : ITournamentSpriteResolver
{
    public Sprite? GetTournamentNoProvincesBackground(ResourceType type)
    {
        var name = "province_" + type.GetName();
        return assets.GetUISprite(name, name);
    }
}
