/*
 * A tab button that reports its index when clicked and shows its selection by colour. It doesn't
 * select itself: the owner passes a callback to Setup and calls SetSelected.
 */
namespace Tessary.Client.Game.Resources.Goods;

public sealed class GoodCategoryTabButtonView : Component
{
    private static readonly Color INACTIVE_BACKGROUND_COLOR = new(0.61f, 0.57f, 0.57f, 0.3f),
        INACTIVE_IMAGE_COLOR = new(1, 1, 1, 0.5f);

    [Wired] private readonly Button button = null!;
    [Wired] private readonly Image image = null!, tabBG = null!;

    public int Index { get; private set; }

    /// <summary>
    /// Call this once per button, as each call adds another click handler.
    /// </summary>
    public void Setup(Action<int> onClick, int index, Sprite? sprite)
    {
        Index = index;
        image.Sprite = sprite;
        button.Clicked += () => onClick(index);
    }

    public void SetSelected(bool isSelected)
    {
        tabBG.Color = isSelected ? Color.White : INACTIVE_BACKGROUND_COLOR;
        image.Color = isSelected ? Color.White : INACTIVE_IMAGE_COLOR;
    }
}
