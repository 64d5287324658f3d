namespace Tessary.Client.Game.Shop.Window;

/// <summary>A tab that scrolls to a group of products. It is highlighted while that group is in view.</summary>
public sealed class CashShopTabMediator : Component
{
    [Wired] private readonly Text label = null!;
    [Wired] private readonly Button button = null!;
    [Wired] private readonly Image background = null!;
    [Wired] private readonly Sprite activeSprite = null!, inactiveSprite = null!;

    public void Setup(string title, Action onClick)
    {
        label.Text = title;
        button.Clicked += onClick;
    }

    public void SetActive(bool active) => background.Sprite = active ? activeSprite : inactiveSprite;
}
