using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>The pieces of a kind of street. Unless the template lists its own, they are the shipped ones.</summary>
public sealed class StreetDirectionSpriteResolver : Component, IShippedLook
{
    /// <summary>By the sides that they join.</summary>
    public IReadOnlyList<Sprite> StreetSprites { get; set; } = [];

    public void Dress(CityEntityView view, AssetResolution resolution)
    {
        if (StreetSprites.Count > 0)
            return;
        var config = view.CityEntity.CityEntityConfig;
        var pieces =
            Enumerable.Range(0, CityPictures.StreetPieces).Select(sides => CityPictures.Street(config, sides, resolution));
        StreetSprites = [.. pieces.Select(piece => piece ?? Sprite.Placeholder)];
        view.Sprites[0].Sprite = StreetSprites[0];
    }
}
