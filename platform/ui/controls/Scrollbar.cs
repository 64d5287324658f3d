namespace Tessary.Platform.Ui.Controls;

/// <summary>A control with a handle that shows which part of a longer content is visible. The user can drag the handle.</summary>
public class Scrollbar : Selectable, IPotentialDragHandler, IDragHandler
{
    private const float ShortestHandle = 0.08f;

    private float value, size = 0.2f, grip;

    /// <summary>Raised when <see cref="Value"/> was changed by the user or through its setter.</summary>
    public event Action<float>? ValueChanged;

    /// <summary>
    /// The node that slides along its parent. The scrollbar sets only the node's anchors, so a template must leave no distance
    /// between the node's edges and its anchors.
    /// </summary>
    [Wired]
    public Node? Handle { get; set; }

    public Axis Direction { get; set; } = Axis.Vertical;

    /// <summary>The position, from 0 at the left or bottom to 1 at the other end.</summary>
    public float Value
    {
        get => value;
        set
        {
            var before = this.value;
            Show(value, size);
            if (this.value != before)
                ValueChanged?.Invoke(this.value);
        }
    }

    /// <summary>Sets the value and the visible fraction of the content, without raising <see cref="ValueChanged"/>.</summary>
    public void Show(float position, float share)
    {
        value = Math.Clamp(position, 0, 1);
        size = Math.Clamp(share, ShortestHandle, 1);
        Handle?.AnchorAlong(Direction, value * (1 - size), value * (1 - size) + size);
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        var fromStart = ShareAt(pointer) - value * (1 - size);
        grip = fromStart >= 0 && fromStart <= size ? fromStart : size / 2;
        OnDrag(pointer);
    }

    public void OnPotentialDrag(PointerEvent pointer) => pointer.UsesDragThreshold = false;

    public void OnDrag(PointerEvent pointer)
    {
        if (IsInteractable && size < 1)
            Value = (ShareAt(pointer) - grip) / (1 - size);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        Show(value, size);
    }

    private float ShareAt(PointerEvent pointer)
    {
        var track = Handle?.Parent ?? Node;
        return track.ShareAt(pointer.PositionIn(track), Direction);
    }
}
