namespace Tessary.Client.Core.Accounts.RaceSelection;

/// <summary>
/// Shows one of its children at a time, each as large as itself. A drag slides them, and snaps to a whole page.
/// </summary>
public sealed class PageCarousel : Component, IBeginDragHandler, IDragHandler, IEndDragHandler
{
    private const float SlideSeconds = 0.55f;

    // The share of the width that a drag must cover to turn the page.
    private const float TurningDrag = 0.08f;

    private float position;
    private Tween? slide;

    public event Action? PageChangeStarted, PageChangeEnded;

    /// <summary>The page that shows or that it is sliding to. A template sets the first one.</summary>
    [Wired]
    public int CurrentPage { get; private set; }

    public bool IsMoving { get; private set; }

    private int LastPage => Node.Children.Count - 1;

    public void GoToPage(int page)
    {
        page = Math.Clamp(page, 0, LastPage);
        if (page == CurrentPage && !IsMoving)
            return;
        StartMoving();
        CurrentPage = page;
        slide = Tween.To(() => position, MoveTo, page, SlideSeconds).For(Node).WithEase(Ease.OutCubic).OnComplete(() =>
        {
            IsMoving = false;
            PageChangeEnded?.Invoke();
        });
    }

    public void OnBeginDrag(PointerEvent pointer) => StartMoving();

    public void OnDrag(PointerEvent pointer) =>
        MoveTo(Math.Clamp(position - pointer.Delta.X / Node.WorldRect.Width, 0, LastPage));

    public void OnEndDrag(PointerEvent pointer)
    {
        var moved = position - CurrentPage;
        GoToPage(CurrentPage + (Math.Abs(moved) > TurningDrag ? Math.Sign(moved) : 0));
    }

    protected override void OnWake() => MoveTo(CurrentPage);

    private void StartMoving()
    {
        slide?.Kill();
        IsMoving = true;
        PageChangeStarted?.Invoke();
    }

    private void MoveTo(float page)
    {
        position = page;
        for (var i = 0; i <= LastPage; i++)
        {
            var child = Node.Children[i];
            (child.AnchorMin, child.AnchorMax) = (new Vector2(i - page, 0), new Vector2(i - page + 1, 1));
            child.SetActive(Math.Abs(i - page) < 1);
        }
    }
}
