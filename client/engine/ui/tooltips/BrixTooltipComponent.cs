namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>Fills a tooltip. It is made anew for each opening.</summary>
public abstract class TooltipContentMediator : SceneObjectWithSignalSubscriber
{
    public virtual void Init() { }
}

/// <summary>The root of every tooltip template.</summary>
public sealed class BrixTooltipComponent : Component
{
    [Wired] private readonly Node tooltipContainer = null!;
    [Wired] private readonly Canvas canvas = null!;
    [Wired] private readonly CanvasGroup canvasGroup = null!;

    /// <summary>A tooltip without one has no arrows and never changes sides.</summary>
    public TooltipBackground? TooltipBackground => Node.GetInChildren<TooltipBackground>();

    /// <summary>The body: what is measured, moved and scaled.</summary>
    public Node TooltipContainer => tooltipContainer;

    public TooltipContentMediator? TooltipContentMediator => Node.GetInChildren<TooltipContentMediator>();

    public Canvas Canvas => canvas;

    public CanvasGroup CanvasGroup => canvasGroup;
}
