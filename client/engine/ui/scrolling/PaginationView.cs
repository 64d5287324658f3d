namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Shows a dot for each page, and highlights the dot of the current page.</summary>
public sealed class PaginationView : Component
{
    [Wired] private readonly Image[] dots = [];
    [Wired] private readonly Sprite activeSprite = null!, inactiveSprite = null!;

    public void SetPageCount(int count)
    {
        foreach (var (index, dot) in dots.Index())
            dot.Node.SetActive(index < count);
        SetActivePage(0);
    }

    public void SetActivePage(int page)
    {
        foreach (var (index, dot) in dots.Index())
            dot.Sprite = index == page ? activeSprite : inactiveSprite;
    }
}
