namespace Tessary.Client.Core.Content.Sprites;

public interface IProvincesTilesSpriteProvider
{
    Sprite? GetTileSprite(string tileSpriteName);

    Sprite? GetTileBorder(string tileSpriteName);

    /// <summary>The relic of the tile's good.</summary>
    Sprite? GetTileIcon(string tileSpriteName);
}
