using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Events.Teaser;

/// <summary>
/// One building in the picture of a whole set of buildings. The component's node marks the middle of the building's footprint.
/// </summary>
public sealed class GrandPrizeTeaserSetBuildingPicture : Component
{
    /// <summary>
    /// The size of one world unit in the picture. At this size, buildings that touch in the city also touch in the picture.
    /// </summary>
    private const float Field = 112;

    [Wired] private readonly Image picture = null!;

    [Inject] private readonly ICityEntityTemplateResolver looks = null!;

    public Rect Area => picture.Node.WorldRect;

    public void Show(ICityEntityConfig building)
    {
        var sprite = looks.GetStaticImageForCityEntity(building);
        picture.Sprite = sprite;
        var size = sprite.Size / sprite.PixelsPerUnit * Field;
        picture.Node.SetSize(size);
        picture.Node.AnchoredPosition = new Vector2(0, (size.Y / 2) - (size.X / 4));
    }
}
