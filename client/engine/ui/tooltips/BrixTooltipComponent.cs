namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Fills a tooltip with its content. A new object is created for each opening.</summary>
public abstract class TooltipContentMediator : SceneObjectWithSignalSubscriber
{
    public virtual void Init() { }
}

/// <summary>The component on the root node of every tooltip template.</summary>
public sealed class BrixTooltipComponent : Component
{
    [Wired] private readonly Node tooltipContainer = null!;
    [Wired] private readonly Canvas canvas = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;

    public TooltipBackground? TooltipBackground => Node.GetInChildren<TooltipBackground>();

    /// <summary>The visible part of the tooltip, which is measured, moved and scaled.</summary>
    public Node TooltipContainer => tooltipContainer;

    public TooltipContentMediator? TooltipContentMediator => Node.GetInChildren<TooltipContentMediator>();

    public Canvas Canvas => canvas;

    public CanvasGroup CanvasGroup => canvasGroup;
}
