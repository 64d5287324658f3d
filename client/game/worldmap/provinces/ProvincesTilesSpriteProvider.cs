using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Sprites;

namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IProvincesTilesSpriteProvider
{
    Sprite? GetTileSprite(string tileSpriteName);

    Sprite? GetTileBorder(string tileSpriteName);

    /// <summary>Returns the icon of a good's relic. The parameter is the name of the good, such as "marble".</summary>
    Sprite? GetTileIcon(string tileSpriteName);
}

public sealed class ProvincesTilesSpriteProvider(IAllAssetsProvider assets, IBaseSpriteResolver sprites)
    : IProvincesTilesSpriteProvider
{
    public Sprite? GetTileSprite(string tileSpriteName) => assets.GetUISprite(tileSpriteName, "worldmap_tiles");

    public Sprite? GetTileBorder(string tileSpriteName) => assets.GetUISprite(tileSpriteName, "worldmap_tile_borders");

    public Sprite? GetTileIcon(string tileSpriteName) => sprites.GetUIIconFromResources("relic_" + tileSpriteName);
}
