namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// A scroll view that moves from page to page. It stops with a page in the middle, or as near to the middle as the content's ends
/// allow. The pages are the active children of the content and may change at any time. They follow each other along one axis:
/// horizontally if the view can scroll that way, otherwise vertically.
/// </summary>
public class PageView : ScrollView
{
    private Tween? slide;
    private (int Pages, Vector2 View, Vector2 Content) arranged;

    /// <summary>
    /// Raised with the index of the page to which the view begins to move. After a drag that was too short to turn the page, this
    /// is the current page.
    /// </summary>
    public event Action<int>? MovingTo;

    /// <summary>
    /// <see cref="MoveStarted"/> is raised when the resting view begins to move, by a drag or an animation.
    /// <see cref="MoveEnded"/> is raised when the view has come to rest.
    /// </summary>
    public event Action? MoveStarted, MoveEnded;

    /// <summary>
    /// The index of the page that is shown, or to which the view is moving. A template can set the first page to show.
    /// </summary>
    public int CurrentPage { get; set; }

    /// <summary>
    /// Whether the view makes each page as large as the viewport and places the pages one after another. Otherwise, the content's
    /// own layout arranges the pages.
    /// </summary>
    public bool FillsPages { get; set; }

    public float SlideSeconds { get; set; } = 0.35f;

    /// <summary>How far a drag must move a page to turn to the next one, as a fraction of the page's size.</summary>
    public float TurningDrag { get; set; } = 0.08f;

    public bool IsMoving { get; private set; }

    public List<Node> Pages => [.. Content.Children.Where(child => child.ActiveSelf)];

    private Axis Way => Horizontal ? Axis.Horizontal : Axis.Vertical;

    private float Position
    {
        get => Way == Axis.Horizontal ? HorizontalNormalizedPosition : VerticalNormalizedPosition;
        set
        {
            if (Way == Axis.Horizontal)
                HorizontalNormalizedPosition = value;
            else
                VerticalNormalizedPosition = value;
        }
    }

    public void GoToPage(int page, bool isAnimated = true)
    {
        Arrange();
        if (Pages is not { Count: > 0 } pages)
            return;
        CurrentPage = Math.Clamp(page, 0, pages.Count - 1);
        MovingTo?.Invoke(CurrentPage);
        MoveTo(PositionOf(pages[CurrentPage].WorldRect.Center), isAnimated);
    }

    /// <summary>Scrolls a point of the content as near to the middle of the view as possible.</summary>
    public void SnapTo(Vector2 worldPosition, bool isAnimated = true)
    {
        Arrange();
        MoveTo(PositionOf(worldPosition), isAnimated);
    }

    public override void OnPotentialDrag(PointerEvent pointer)
    {
        base.OnPotentialDrag(pointer);
        if (IsMoving)
            pointer.EligibleForClick = false;
    }

    public override void OnBeginDrag(PointerEvent pointer)
    {
        base.OnBeginDrag(pointer);
        if (IsDragging)
            StartMoving();
    }

    public override void OnEndDrag(PointerEvent pointer)
    {
        var wasDragging = IsDragging;
        base.OnEndDrag(pointer);
        if (!wasDragging || IsDragging || Pages is not { Count: > 0 } pages)
            return;
        StopMovement();
        var middle = Viewport.WorldRect.Center.Along(Way);
        var nearest = pages.IndexOf(pages.MinBy(page => Math.Abs(page.WorldRect.Center.Along(Way) - middle))!);
        if (nearest == CurrentPage)
        {
            var page = pages[nearest].WorldRect;
            var moved = (middle - page.Center.Along(Way)) / Math.Max(page.Size.Along(Way), 1);
            if (Math.Abs(moved) > TurningDrag)
                nearest += Math.Sign(moved) * (Way == Axis.Horizontal ? 1 : -1);
        }

        GoToPage(nearest);
    }

    public override void OnScroll(PointerEvent pointer)
    {
        if (!IsMoving)
            GoToPage(CurrentPage - Math.Sign(pointer.ScrollDelta.Y - pointer.ScrollDelta.X));
    }

    protected override void OnLateUpdate()
    {
        if (Content.IsAlive())
            Arrange();
        base.OnLateUpdate();
    }

    protected override void OnDisable()
    {
        slide?.Complete();
        base.OnDisable();
    }

    // Keeps the current page in view when pages are added, removed or resized.
    private void Arrange()
    {
        Layout.Flush(Stage);
        var pages = Pages;
        if (arranged == (pages.Count, Viewport.Size, Content.Size))
            return;
        if (FillsPages)
            FillPages(pages);
        Layout.Flush(Stage);
        arranged = (pages.Count, Viewport.Size, Content.Size);
        CurrentPage = Math.Clamp(CurrentPage, 0, Math.Max(pages.Count - 1, 0));
        if (pages.Count > 0 && !IsDragging)
            MoveTo(PositionOf(pages[CurrentPage].WorldRect.Center), isAnimated: false);
    }

    private void FillPages(List<Node> pages)
    {
        var share = 1f / Math.Max(pages.Count, 1);
        Content.SetSize(Way, Viewport.Size.Along(Way) * pages.Count);
        foreach (var (i, page) in pages.Index())
        {
            var start = Way == Axis.Horizontal ? i * share : 1 - (i + 1) * share;
            (page.AnchorMin, page.AnchorMax) = (Vector2.Zero.With(Way, start), Vector2.One.With(Way, start + share));
            (page.OffsetMin, page.OffsetMax) = (Vector2.Zero, Vector2.Zero);
        }
    }

    /// <summary>Finds the scroll position, from 0 to 1, that brings a point of the content to the middle of the view.</summary>
    private float PositionOf(Vector2 worldPosition)
    {
        var content = Content.WorldRect;
        var view = Viewport.WorldRect.Size.Along(Way);
        var range = content.Size.Along(Way) - view;
        return range <= 0 ? 0 : Math.Clamp((worldPosition.Along(Way) - content.Min.Along(Way) - view / 2) / range, 0, 1);
    }

    private void MoveTo(float position, bool isAnimated)
    {
        var duration = isAnimated ? SlideSeconds : 0;
        if (duration > 0)
            StartMoving();
        slide?.Kill();
        slide = null;
        if (duration <= 0)
        {
            Position = position;
            EndMoving();
            return;
        }

        slide = Tween.To(() => Position, value => Position = value, position, duration).For(Node).WithEase(Ease.OutCubic)
            .OnComplete(EndMoving);
    }

    private void StartMoving()
    {
        slide?.Kill();
        if (IsMoving)
            return;
        IsMoving = true;
        MoveStarted?.Invoke();
    }

    private void EndMoving()
    {
        if (!IsMoving)
            return;
        IsMoving = false;
        MoveEnded?.Invoke();
    }
}
