namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>Slides a side panel in and out, and shows its content.</summary>
public sealed class SidePanelView : Component
{
    private const float COLLAPSED_PANEL_ALPHA = 0, EXPANDED_PANEL_ALPHA = 1;

    /// <summary>The distance from the middle of the panel to the lower end of its handles.</summary>
    private const float HandlesReach = 190;

    /// <summary>The part that slides, including the handles.</summary>
    [Wired] private readonly Node panel = null!;

    /// <summary>The part that is only active while the panel is open.</summary>
    [Wired] private readonly Node mainContainer = null!;
    [Wired] private readonly Node? contentContainer, handleContainer;
    [Wired] private readonly Text? titleText;
    [Wired] private readonly ScrollView? scrollRect;
    [Wired] private readonly float expandTime = 0.3f, collapseTime = 0.25f;
    [Wired] private readonly bool shouldAnimateAlpha;

    /// <summary>The panel grows with its content until only this much space is left below. 0 turns this off.</summary>
    [Wired] private readonly float freeFoot;

    [Inject] private readonly IGameStateModelDataProvider gameState = null!;

    private Vector2 collapsedPosition;
    private AbstractSidePanelContent? currentContent;
    private bool isExpanding, isCollapsing;

    public event Action? OnWillExpand, OnDidExpand, OnWillCollapse, OnDidCollapse;

    public event Action<Node>? OnPanelPositionChanged;

    public bool IsExpanded { get; private set; }

    /// <summary>Whether the panel and its handles are shown at all.</summary>
    public bool IsShown => panel.ActiveSelf;

    [Wired]
    public SidePanelExpandDirection ExpandTo { get; private set; }

    /// <summary>Whether any new touch closes the panel, except a touch on one of its handles.</summary>
    [Wired]
    public bool IsClosingAutomatically { get; private set; }

    public void SetupView()
    {
        collapsedPosition = panel.AnchoredPosition;
        mainContainer.SetActive(false);
    }

    public void SetViewActive(bool active) => panel.SetActive(active);

    public void SetHandleContainerActive(bool active) => handleContainer?.SetActive(active);

    public void AddContent(AbstractSidePanelContent content)
    {
        if (handleContainer is not null && content.HandleMediator is { } handle)
        {
            handle.Node.SetParent(handleContainer, keepWorldPlace: !content.ShouldHandleKeepLocalPosition);

            // Lets the panel arrange this handle together with the other handles.
            handle.Node.Get<LayoutElement>()?.IgnoreLayout = false;
        }

        if (contentContainer is not null)
            content.ContentContainer.SetParent(contentContainer, keepWorldPlace: !content.ShouldContentKeepLocalPosition);
        else
            ErrorTracking.RecordException(
                "SidePanelContentContainerNotSet",
                $"contentContainer for {Node} field is null. GameState: {gameState.CurrentGameStateId}. "
                + $"SidePanelContent: {content.Node.Name}");
    }

    public void RemoveContent(AbstractSidePanelContent content)
    {
        if (currentContent == content)
            currentContent = null;
        content.HandleMediator?.Node.Destroy();
        content.ContentContainer.Destroy();
    }

    public void ShowContent(AbstractSidePanelContent? newContent, SidePanelExpandLogic expandLogic)
    {
        currentContent?.Node.SetActive(false);
        if (newContent is null)
            return;
        newContent.Node.SetActive(true);
        scrollRect?.Content = newContent.Node;
        if (newContent.Title is { } title)
            titleText?.Text = title;
        currentContent = newContent;

        // If the panel is already opening, `Expand` does nothing, but the new content must still load its data.
        if (isExpanding)
            OnWillExpand?.Invoke();
        Expand(animated: true, expandLogic);
    }

    public void TogglePanel(SidePanelExpandLogic expandLogic)
    {
        if (IsExpanded)
            Collapse(animated: true);
        else
            Expand(animated: true, expandLogic);
    }

    /// <summary>Does nothing while the panel is moving.</summary>
    public void Expand(bool animated, SidePanelExpandLogic expandLogic)
    {
        if (isExpanding || isCollapsing)
            return;
        isExpanding = true;
        OnWillExpand?.Invoke();
        mainContainer.SetActive(true);
        var target = GetExpandedPosition(expandLogic);
        var isThere = Vector2.DistanceSquared(target, panel.AnchoredPosition) < 1e-10f;
        Move(target, animated && !isThere ? expandTime : 0, COLLAPSED_PANEL_ALPHA, EXPANDED_PANEL_ALPHA, () =>
        {
            isExpanding = false;
            IsExpanded = true;
            OnDidExpand?.Invoke();
        });
    }

    /// <summary>Does nothing if <paramref name="animated"/> is true and the panel is already moving.</summary>
    public void Collapse(bool animated)
    {
        if (animated && (isExpanding || isCollapsing))
            return;
        panel.KillTweens();
        isExpanding = false;
        isCollapsing = true;
        OnWillCollapse?.Invoke();
        Move(collapsedPosition, animated ? collapseTime : 0, EXPANDED_PANEL_ALPHA, COLLAPSED_PANEL_ALPHA, () =>
        {
            IsExpanded = false;
            mainContainer.SetActive(false);
            OnDidCollapse?.Invoke();
            isCollapsing = false;
        });
    }

    protected override void OnLateUpdate()
    {
        if (freeFoot <= 0 || !mainContainer.ActiveSelf || currentContent is null)
            return;
        var content = currentContent.Node.GetInChildren<ScrollView>()?.Content ?? currentContent.Node;
        var missing = content.Size.Y - content.Parent!.Size.Y;
        var foot = Math.Clamp(mainContainer.OffsetMin.Y - missing, freeFoot, Math.Max(freeFoot, panel.Size.Y / 2 - HandlesReach));
        mainContainer.OffsetMin = mainContainer.OffsetMin with { Y = foot };
    }

    private Vector2 GetExpandedPosition(SidePanelExpandLogic expandLogic)
    {
        var (x, y) = (collapsedPosition.X, collapsedPosition.Y);
        if (expandLogic == SidePanelExpandLogic.PANEL_EDGE)
            return ExpandTo == SidePanelExpandDirection.Bottom ? new Vector2(x, 0) : new Vector2(0, y);
        Layout.RebuildNow(mainContainer);
        var content = currentContent?.Node.Size ?? Vector2.Zero;
        return ExpandTo switch
        {
            SidePanelExpandDirection.Left => new Vector2(x - content.X, y),
            SidePanelExpandDirection.Right => new Vector2(x + content.X, y),
            _ => new Vector2(x, y - content.Y),
        };
    }

    private void Move(Vector2 target, float duration, float fromAlpha, float toAlpha, Action onEnd)
    {
        if (duration <= 0)
        {
            panel.AnchoredPosition = target;
            OnPanelPositionChanged?.Invoke(panel);
            onEnd();
            return;
        }

        if (shouldAnimateAlpha && panel.Get<CanvasGroup>() is { } group)
        {
            group.Alpha = fromAlpha;
            group.TweenAlpha(toAlpha, duration).WithEase(Ease.InOutSine).For(panel);
        }

        panel.TweenAnchoredPosition(target, duration).WithEase(Ease.InOutSine).For(panel)
            .OnUpdate(() => OnPanelPositionChanged?.Invoke(panel)).OnComplete(onEnd);
    }
}
