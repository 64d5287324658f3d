namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>Turns the pages of a page view with two buttons, and shows the current page as one of several dots.</summary>
public sealed class PageTurner : Component
{
    [Wired] private readonly PageView pages = null!;
    [Wired] private readonly Button previousButton = null!, nextButton = null!;
    [Wired] private readonly PaginationView dots = null!;

    /// <summary>Must be called after pages were added or removed.</summary>
    public void Refresh()
    {
        var count = pages.Pages.Count;
        dots.SetPageCount(count);
        dots.Node.SetActive(count > 1);
        ShowPage(Math.Clamp(pages.CurrentPage, 0, Math.Max(count - 1, 0)));
    }

    protected override void OnStart()
    {
        previousButton.Clicked += () => pages.GoToPage(pages.CurrentPage - 1);
        nextButton.Clicked += () => pages.GoToPage(pages.CurrentPage + 1);
        pages.MovingTo += ShowPage;
        Refresh();
    }

    private void ShowPage(int page)
    {
        dots.SetActivePage(page);
        previousButton.Node.SetActive(page > 0);
        nextButton.Node.SetActive(page < pages.Pages.Count - 1);
    }
}
