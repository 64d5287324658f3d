namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// The base class of all controls. A control takes touches through the graphics on and below its node, so it needs at least one
/// graphic. A subclass that overrides <see cref="OnEnable"/>, <see cref="OnDisable"/> or <see cref="OnParentChanged"/> must call
/// the base method.
/// </summary>
public class Selectable : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler
{
    private const float HoveredShade = 0.08f, PressedShade = -0.14f;

    private int hovering, pressing;

    /// <summary>Raised when <see cref="State"/> has changed.</summary>
    public event Action<ControlState>? StateChanged;

    /// <summary>Raised when <see cref="Interactable"/> has changed, even if a canvas group keeps the control disabled.</summary>
    public event Action? InteractableChanged;

    /// <summary>
    /// Whether this control may react to the user. A canvas group can still disable it; see <see cref="IsInteractable"/>.
    /// </summary>
    public bool Interactable
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            RefreshState();
            InteractableChanged?.Invoke();
        }
    } = true;

    /// <summary>
    /// Whether the control reacts to the user: <see cref="Interactable"/> and all canvas groups on and above its node allow it.
    /// </summary>
    public bool IsInteractable => Interactable && CanvasGroup.CombinedAt(Node).Interactable;

    /// <summary>
    /// The graphic that becomes lighter under the mouse and darker while pressed. By default, the graphic on the control's own
    /// node.
    /// </summary>
    public Graphic? TargetGraphic { get => field ?? Node?.Get<Graphic>(); set; }

    /// <summary>
    /// Whether the control makes its graphic lighter and darker. Switch this off if the control shows its <see cref="State"/> in
    /// another way.
    /// </summary>
    public bool ShadesGraphic { get; set; } = true;

    public ControlState State { get; private set; }

    /// <summary>Whether the control has the keyboard focus.</summary>
    public bool IsSelected => Stage.Get<EventSystem>().Selected == this;

    /// <summary>Gives the control the keyboard focus, if it is active and interactable.</summary>
    public void Select()
    {
        if (IsActiveAndEnabled && IsInteractable)
            Stage.Get<EventSystem>().Selected = this;
    }

    /// <summary>Takes the keyboard focus away from the control, if it has the focus.</summary>
    public void Deselect()
    {
        if (IsSelected)
            Stage.Get<EventSystem>().Selected = null;
    }

    public virtual void OnPointerEnter(PointerEvent pointer) => Track(ref hovering, pointer, true);

    public virtual void OnPointerExit(PointerEvent pointer) => Track(ref hovering, pointer, false);

    public virtual void OnPointerDown(PointerEvent pointer) => Track(ref pressing, pointer, true);

    public virtual void OnPointerUp(PointerEvent pointer) => Track(ref pressing, pointer, false);

    internal void RefreshState()
    {
        var state = !IsInteractable ? ControlState.Disabled
            : (pressing & hovering) != 0 ? ControlState.Pressed
            : hovering != 0 ? ControlState.Hovered
            : ControlState.Normal;
        if (state == State)
            return;
        State = state;
        if (Node is null)
            return;
        if (state == ControlState.Disabled)
            Deselect();
        if (ShadesGraphic && TargetGraphic is { } graphic)
            graphic.Shade = state switch { ControlState.Hovered => HoveredShade, ControlState.Pressed => PressedShade, _ => 0 };
        StateChanged?.Invoke(state);
    }

    /// <summary>Called when the control has got the keyboard focus.</summary>
    protected internal virtual void OnSelect() { }

    /// <summary>Called when the control has lost the keyboard focus.</summary>
    protected internal virtual void OnDeselect() { }

    /// <summary>Called in every frame while the control has the keyboard focus, before any other code sees the keys.</summary>
    protected internal virtual void OnKeys(InputState input) { }

    protected override void OnEnable() => RefreshState();

    protected override void OnParentChanged() => RefreshState();

    protected override void OnDisable()
    {
        hovering = 0;
        pressing = 0;
        Deselect();
        RefreshState();
    }

    private void Track(ref int fingers, PointerEvent pointer, bool on)
    {
        fingers = on ? fingers | 1 << pointer.FingerId : fingers & ~(1 << pointer.FingerId);
        RefreshState();
    }
}
