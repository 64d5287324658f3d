/*
 * Finds three pictures for a province tile from one name. The tile and its border come from two
 * asset bundles; the icon is a resource icon, "ui_icon_res_relic_" plus the name.
 */
using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Core.Content.Sprites.Resolvers;

public sealed class ProvincesTilesSpriteProvider(IAllAssetsProvider assets, IBaseSpriteResolver sprites)
    : IProvincesTilesSpriteProvider
{
    public Sprite? GetTileSprite(string tileSpriteName) => assets.GetUISprite(tileSpriteName, "worldmap_tiles");

    public Sprite? GetTileBorder(string tileSpriteName) => assets.GetUISprite(tileSpriteName, "worldmap_tile_borders");

    public Sprite? GetTileIcon(string tileSpriteName) => sprites.GetUIIconFromResources("relic_" + tileSpriteName);
}
