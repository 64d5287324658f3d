/*
 * Looks up the background for a tournament without provinces by resource type. The name built from
 * the type serves as sprite and bundle name alike, so the two must match.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public interface ITournamentSpriteResolver
{
    Sprite? GetTournamentNoProvincesBackground(ResourceType type);
}

public sealed class TournamentSpriteResolver(IAllAssetsProvider assets) : ITournamentSpriteResolver
{
    public Sprite? GetTournamentNoProvincesBackground(ResourceType type)
    {
        var name = "province_" + type.GetName();
        return assets.GetUISprite(name, name);
    }
}
