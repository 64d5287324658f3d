namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>A dot for each page.</summary>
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
