namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// A control that sets a number between a minimum and a maximum. The value is shown by a bar that fills up and by a handle that
/// moves, rightwards or upwards. At the maximum, the bar and the handle reach the ends of their parent nodes.
/// </summary>
public class Slider : Selectable, IPotentialDragHandler, IDragHandler
{
    private float value, grip;
    private bool awake;

    /// <summary>Called when the value has changed, by the user or by code.</summary>
    public Action<float>? ValueChanged { get; set; }

    public float MinValue { get; set => Change(ref field, value); }

    public float MaxValue { get; set => Change(ref field, value); } = 1;

    public bool WholeNumbers { get; set => Change(ref field, value); }

    public Axis Direction { get; set => Change(ref field, value); }

    /// <summary>
    /// The node that grows with the value. The slider moves the node's right or upper edge. If the node has a filled image, the
    /// slider sets the image's fill amount instead.
    /// </summary>
    [Wired]
    public Node? FillRect { get; set => Change(ref field, value); }

    /// <summary>The node that moves with the value. The slider sets the node's anchors.</summary>
    [Wired]
    public Node? HandleRect { get; set => Change(ref field, value); }

    /// <summary>
    /// The chosen number, always between <see cref="MinValue"/> and <see cref="MaxValue"/>. Until the slider is first enabled,
    /// the value and its limits may be set in any order.
    /// </summary>
    public float Value
    {
        get => Limited(value);
        set => Assign(value, notify: true);
    }

    /// <summary>The value as a fraction: 0 at the minimum, 1 at the maximum.</summary>
    public float NormalizedValue
    {
        get => MaxValue > MinValue ? (Value - MinValue) / (MaxValue - MinValue) : 0;
        set => Value = float.Lerp(MinValue, MaxValue, value);
    }

    private Node Track => (HandleRect ?? FillRect)?.Parent ?? Node;

    public void SetWithoutNotify(float input) => Assign(input, notify: false);

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        grip = HandleRect is not null && pointer.Hit?.IsInside(HandleRect) == true ? ShareAt(pointer) - NormalizedValue : 0;
        OnDrag(pointer);
    }

    public void OnPotentialDrag(PointerEvent pointer)
    {
        // A slider that does not react to the user leaves the drag to a scroll view around it.
        if (IsInteractable)
            pointer.UsesDragThreshold = false;
        else
            pointer.Dragged = Handlers.Find<IDragHandler>(Node.Parent);
    }

    public virtual void OnDrag(PointerEvent pointer)
    {
        if (IsInteractable)
            NormalizedValue = ShareAt(pointer) - grip;
    }

    /// <summary>
    /// Stores the value and shows it. Once the slider has been enabled, every change of the value or of a setting calls this
    /// method.
    /// </summary>
    protected virtual void Set(float input, bool notify)
    {
        var before = value;
        value = Limited(input);
        var share = NormalizedValue;
        if (FillRect?.Get<Image>() is { Type: ImageType.Filled } image)
            image.FillAmount = share;
        else
            FillRect?.AnchorAlong(Direction, 0, share);
        HandleRect?.AnchorAlong(Direction, share, share);
        if (notify && value != before)
            ValueChanged?.Invoke(value);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        awake = true;
        Set(value, notify: false);
    }

    private float ShareAt(PointerEvent pointer) => Track.ShareAt(pointer.PositionIn(Track), Direction);

    private float Limited(float input)
    {
        input = float.IsNaN(input) ? MinValue : WholeNumbers ? MathF.Round(input) : input;
        return Math.Max(MinValue, Math.Min(input, MaxValue));
    }

    private void Assign(float input, bool notify)
    {
        if (awake)
            Set(input, notify);
        else
            value = input;
    }

    private void Change<T>(ref T field, T wanted)
    {
        if (EqualityComparer<T>.Default.Equals(field, wanted))
            return;
        field = wanted;
        Assign(value, notify: true);
    }
}
