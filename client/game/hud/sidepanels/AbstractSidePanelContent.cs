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

/// <summary>
/// The content that a side panel shows behind one handle. It is loaded from a scene of its own, which <c>SidePanelConfig</c>
/// names. The panel calls the methods <c>OnWill…</c> before it expands or collapses, and <c>OnDid…</c> afterwards. Their argument
/// is the id of the content that the panel shows.
/// </summary>
public abstract class AbstractSidePanelContent : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node? contentContainer;

    /// <summary>The id under which <c>SidePanelConfig</c> names the content's scene.</summary>
    public SidePanelContentId ContentId { get; internal set; }

    [Wired]
    public SidePanelHandleMediator? HandleMediator { get; private set; }

    [Wired]
    public bool ShouldHandleKeepLocalPosition { get; private set; } = true;

    [Wired]
    public bool ShouldContentKeepLocalPosition { get; private set; } = true;

    public virtual string? Title => "";

    /// <summary>What moves into the panel: the content's own node, unless the template names one around it.</summary>
    public Node ContentContainer => contentContainer ?? Node;

    /// <summary>Whether the panel is out, as last announced.</summary>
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

    /// <summary>The player sees the content now, so its badges can go.</summary>
    protected virtual void ClearIndicators()
    {
    }

    protected override void OnEnable()
    {
        if (IsExpanded)
            ClearIndicators();
    }
}
