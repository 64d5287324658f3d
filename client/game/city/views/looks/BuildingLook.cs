using Tessary.Client.Core.Content.Assets;

namespace Tessary.Client.Game.City.Views.Looks;

/// <summary>
/// Shows a building, or its construction site, with its shadow. Also determines where the bubble with the building's icon floats
/// over the roof.
/// </summary>
public sealed class BuildingLook : Component, IShippedLook
{
    // How high the bubble's tip points: 0 is the middle of the footprint, and 1 the top of the picture.
    private const float RoofShare = 0.8f;

    private static readonly Vector2 TipToCorner = new(-0.273f, 0.62f);

    [Wired] private readonly Node container = null!;
    [Wired] private readonly BuildingPicture picture = null!;
    [Wired] private readonly SpriteRenderer shadow = null!;

    public void Dress(CityEntityView view, AssetResolution resolution)
    {
        var entity = view.CityEntity;
        var sprite = entity.IsInConstructionOrUpgrading()
            ? CityPictures.ConstructionSite(entity.CityEntityConfig, resolution)
            : CityPictures.Building(entity.CityEntityConfig, resolution, view.Variant);
        picture.Show(sprite, entity.Id);
        shadow.Sprite = CityPictures.ShadowOf(sprite);

        // Puts the container's origin in the middle of the footprint, because the building shrinks and tilts around this point.
        var middle = view.Center - Node.Position;
        container.LocalPosition = middle;
        picture.Node.LocalPosition = -middle;
        view.BubbleOffset = new Vector2(middle.X, float.Lerp(middle.Y, sprite?.Bounds.YMax ?? 0, RoofShare)) + TipToCorner;
    }
}
