using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>Holds the pictures of a street, one for each way to join neighbouring streets.</summary>
public sealed class StreetDirectionSpriteResolver : Component, IShippedLook
{
    /// <summary>The index of a picture is a bit mask of the sides on which the street goes on.</summary>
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
