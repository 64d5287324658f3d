using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Cameras;

namespace Tessary.Client.Game.City.Views.Flat;

public readonly record struct FlatViewDisplayOption(FlatViewDisplayType FlatViewDisplayType, Color PlaneColor, Sprite? Sprite);

/// <summary>Shows a building as a coloured footprint with an icon for its kind.</summary>
public sealed class FlatView : Component
{
    private const float IconSidePerCell = 0.33f, LargestIconSide = 0.85f;

    [Wired] private readonly GridOverlay planeRenderer = null!;
    [Wired] private readonly SpriteRenderer iconRenderer = null!;
    [Wired] private readonly SortingGroup sortingGroup = null!;

    private FlatViewDisplayOption flatViewDisplayOption, disconnectedOption;
    private bool isDisconnected;

    public Color PlaneColor => planeRenderer.MarkColor;

    /// <summary>
    /// Sets the icon and two colours. The second colour is for buildings that lack a connection, for example to a street.
    /// </summary>
    public void Setup(ICityEntity entity, Node parent, FlatViewDisplayOption option, FlatViewDisplayOption disconnected)
    {
        flatViewDisplayOption = option;
        disconnectedOption = disconnected;
        Node.SetParent(parent);
        planeRenderer.CoverFootprint(entity);
        iconRenderer.Sprite = option.Sprite;
        iconRenderer.Node.LocalPosition = SceneProjectionHelper.GetWorldPosition(entity.Width / 2f, entity.Length / 2f);
        var side = Math.Min(IconSidePerCell * Math.Min(entity.Width, entity.Length), LargestIconSide);
        iconRenderer.Node.LocalScale = new Vector2(side / (option.Sprite?.Bounds.Height ?? 1));
        Paint(isDisconnected);
    }

    public void RefreshColor() => Paint(disconnected: false);

    public void DisplayAsDisconnected() => Paint(disconnected: true);

    public void SetAlpha(float value)
    {
        if (value is < 0 or > 1)
            Log.Warning("Your chosen value for the flatViewAlpha is not between 0 and 1.");
        planeRenderer.Color = iconRenderer.Color = Color.White.WithAlpha(Math.Clamp(value, 0, 1));
    }

    public void SetVisible(bool isVisible) => Node.SetActive(isVisible);

    public void UpdateSortingOrder(int order) => sortingGroup.SortingOrder = order;

    private void Paint(bool disconnected)
    {
        isDisconnected = disconnected;
        planeRenderer.MarkColor = (disconnected ? disconnectedOption : flatViewDisplayOption).PlaneColor;
        planeRenderer.MarkBorderColor = Color.Lerp(planeRenderer.MarkColor, Color.White, 0.55f);
    }
}
