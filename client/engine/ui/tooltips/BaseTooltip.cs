using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Engine.Ui.Tooltips;

/// <summary>
/// Opens and closes a tooltip beside its node, which is called the trigger. To receive clicks, the trigger or a node below it
/// needs a graphic. To give a button a tooltip, put this component on the button's own node.
/// </summary>
public partial class BaseTooltip : Component
{
    [Wired] private string? dialogName;
    [Wired] private TooltipPosition tooltipPosition = TooltipPosition.Bottom;
    [Wired] private Node? customTarget, bounds;
    [Wired] private readonly bool isAnimatable = true;

    /// <summary>
    /// The tooltip's lowest sorting order. The order is higher if the tooltip would otherwise lie behind the trigger, which is
    /// this component's node.
    /// </summary>
    [Wired] private readonly int sortingOrder = 5000;

    private BrixTooltipComponent? tooltipComponent;
    private TooltipAnimation? animation;
    private int tooltipLoadedFrame;
    private bool isClosing;

    /// <summary>Raised when the tooltip starts to close, but not when the trigger is destroyed.</summary>
    public event Action<BaseTooltip>? Hiding;

    public DialogBase? Dialog
    {
        get => dialogName is null ? null : DialogConstants.GetDialogByName(dialogName);
        set => dialogName = value?.Name;
    }

    /// <summary>Whether the tooltip exists. Still true while the tooltip fades out.</summary>
    public bool IsOpen => tooltipComponent.IsAlive();

    public void SetTooltipPosition(TooltipPosition position) => tooltipPosition = position;

    /// <summary>Sets the node at which the tooltip points. Null means the trigger. An open tooltip does not move.</summary>
    public void SetCustomTarget(Node? target) => customTarget = target;

    /// <summary>Sets the area within which the tooltip's centre stays, from the next opening on.</summary>
    public void SetBounds(Node? area) => bounds = area;

    /// <summary>
    /// Opens the tooltip. If it is open only because the mouse rests on the trigger, it now stays open when the mouse leaves.
    /// </summary>
    public void ShowTooltip()
    {
        if (IsOpen)
            SetPeeking(false);
        else if (Enabled && !IsBeingDestroyed)
            Open();
    }

    /// <summary>
    /// Opens a tooltip that the player has not asked for. One press of Escape closes the tooltip together with its window.
    /// </summary>
    public void ShowUnasked()
    {
        ShowTooltip();
        isUnasked = IsOpen;
    }

    public void ShowTooltip(Node? target)
    {
        customTarget = target;
        ShowTooltip();
    }

    public void ShowTooltipWithinBounds(Node? target, Node? area)
    {
        bounds = area;
        ShowTooltip(target);
    }

    public void HideTooltip(bool forceNonAnimated = false)
    {
        if (!IsOpen)
            return;
        var starts = !isClosing;
        isClosing = true;
        if (starts)
            FireHidingEvent(this);
        if (forceNonAnimated || animation is null)
            Unload();
        else if (starts)
            animation.Close(Unload);
    }

    public void FireHidingEvent(BaseTooltip tooltip) => Hiding?.Invoke(tooltip);

    /// <summary>Fills the content, before the tooltip is measured.</summary>
    protected virtual void InitContent(TooltipContentMediator? content) => content?.Init();

    /// <summary>A subclass that overrides this method must call the base method.</summary>
    protected override void OnDisable()
    {
        ForgetPointer();
        if (!IsBeingDestroyed)
            HideTooltip();
    }

    /// <inheritdoc cref="OnDisable"/>
    protected override void OnDestroy() => Unload();

    private void Open()
    {
        Unload();
        if (Dialog is not { } dialog)
        {
            ErrorTracking.RecordException("TooltipDialogNotFound", $"Name: {dialogName}");
            return;
        }

        var node = DialogHelper.LoadTooltip(dialog.Name);
        if (node?.Get<BrixTooltipComponent>() is not { } tooltip)
        {
            node?.DestroyNow();
            ErrorTracking.RecordException("TooltipComponentNotFound", $"Could not find BrixTooltipComponent in dialog {dialog}");
            return;
        }

        tooltipComponent = tooltip;
        tooltipLoadedFrame = Time.Frame;
        try
        {
            InitContent(tooltip.TooltipContentMediator);
        }
        catch (Exception exception)
        {
            Unload();
            ErrorTracking.RecordException("TooltipContentFailed", $"Could not fill the tooltip {dialog.Name}", exception);
            return;
        }

        if (IsOpen)
            Present(tooltip);
    }

    private void Present(BrixTooltipComponent tooltip)
    {
        var side = TooltipPlacement.Place(tooltip, customTarget.OrNull() ?? Node, tooltipPosition, bounds.OrNull());
        tooltip.Canvas.SortingOrder = Math.Max(sortingOrder, HighestOrderAround(Node) + 1);
        if (isAnimatable)
            animation = TooltipAnimation.Open(tooltip, side);
        Stage.ScreenSizeChanged += HideAtOnce;
        ReplaceNewest();
    }

    private void HideAtOnce() => HideTooltip(forceNonAnimated: true);

    private void Unload()
    {
        Stage.ScreenSizeChanged -= HideAtOnce;
        animation?.Kill();
        tooltipComponent.OrNull()?.Node.DestroyNow();
        tooltipComponent = null;
        animation = null;
        isClosing = false;
        isPeeking = false;
        isUnasked = false;
        LeaveNewest();
    }

    private static int HighestOrderAround(Node? node) =>
        node?.GetInParents<Canvas>() is { } canvas ? Math.Max(canvas.SortingOrder, HighestOrderAround(canvas.Node.Parent)) : 0;
}
