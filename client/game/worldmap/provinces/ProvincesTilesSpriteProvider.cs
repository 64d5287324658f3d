using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IProvincesTilesSpriteProvider
{
    Sprite? GetTileSprite(string tileSpriteName);

    Sprite? GetTileBorder(string tileSpriteName);

    /// <summary>The relic of the tile's good.</summary>
    Sprite? GetTileIcon(string tileSpriteName);
}

public sealed class ProvincesTilesSpriteProvider(IAllAssetsProvider assets, IBaseSpriteResolver sprites)
    : IProvincesTilesSpriteProvider
{
    public Sprite? GetTileSprite(string tileSpriteName) => assets.GetUISprite(tileSpriteName, "worldmap_tiles");

    public Sprite? GetTileBorder(string tileSpriteName) => assets.GetUISprite(tileSpriteName, "worldmap_tile_borders");

    public Sprite? GetTileIcon(string tileSpriteName) => sprites.GetUIIconFromResources("relic_" + tileSpriteName);
}
