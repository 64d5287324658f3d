namespace Tessary.Client.Game.Hud.SidePanels;

public enum SidePanelContentId
{
    EMPTY = -1,
    QUEST,
    NOTIFICATION,
    SPIRE_PROGRESS,
    CHAT,
    SEARCH_FOUND_GUILD,
    GOODS,
    RELICS,
    RESOURCES,
}

/// <summary>Something that a side panel can show, such as the chat.</summary>
public abstract class AbstractSidePanelContent : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node? contentContainer;

    /// <summary>The content's key in <c>SidePanelConfig</c>.</summary>
    public SidePanelContentId ContentId { get; internal set; }

    [Wired]
    public SidePanelHandleMediator? HandleMediator { get; private set; }

    [Wired]
    public bool ShouldHandleKeepLocalPosition { get; private set; } = true;

    [Wired]
    public bool ShouldContentKeepLocalPosition { get; private set; } = true;

    public virtual string? Title => "";

    /// <summary>
    /// The node that is moved into the panel. This is the content's own node, unless the template names another one.
    /// </summary>
    public Node ContentContainer => contentContainer ?? Node;

    /// <summary>Whether the panel is open or opening.</summary>
    protected bool IsExpanded { get; private set; }

    public virtual void OnWillExpand(SidePanelContentId contentId)
    {
        IsExpanded = true;
        if (Node.ActiveSelf)
            ClearIndicators();
    }

    public virtual void OnDidExpand(SidePanelContentId contentId)
    {
    }

    public virtual void OnWillCollapse(SidePanelContentId contentId)
    {
        // The player has seen all changes that arrived while the panel was open.
        if (IsExpanded && Node.ActiveSelf)
            ClearIndicators();
        IsExpanded = false;
    }

    public virtual void OnDidCollapse(SidePanelContentId contentId)
    {
    }

    /// <summary>Called when the player has seen the content, so that its badges can disappear.</summary>
    protected virtual void ClearIndicators()
    {
    }

    protected override void OnEnable()
    {
        if (IsExpanded)
            ClearIndicators();
    }
}
