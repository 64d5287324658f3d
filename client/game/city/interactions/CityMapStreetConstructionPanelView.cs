using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Interactions;

/// <summary>
/// A marker beside the end of the street that the player is drawing. Touching it extends the street or removes the last piece.
/// </summary>
public sealed class CityMapStreetConstructionPanelView : Component
{
    [Wired] private readonly SpriteRenderer baseImage = null!, badge = null!;
    [Wired] private readonly Node arrow = null!, plus = null!, minus = null!;

    public Color Green { get; set; }

    public Color Red { get; set; }

    public Sprite? GreenBadge { get; set; }

    public Sprite? RedBadge { get; set; }

    public void Show(GridPosition cell, GridPosition direction, bool isPlus, bool isGreen)
    {
        Node.Position = CityGridProjectionHelper.GetCenterPositionForCell(cell);
        (baseImage.Color, badge.Sprite) = isGreen ? (Green, GreenBadge) : (Red, RedBadge);
        arrow.LocalRotation = -SceneProjectionHelper.SCENE_ROTATION_ANGLE
            - float.RadiansToDegrees(MathF.Atan2(direction.Y, direction.X));
        plus.SetActive(isPlus);
        minus.SetActive(!isPlus);
        Node.SetActive(true);
    }
}
