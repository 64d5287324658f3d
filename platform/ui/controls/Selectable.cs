namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// What all controls share. A control is hit through the graphics on and below its node, so it needs at least one.
/// A subclass that overrides the enable, disable or parent hook must call the base.
/// </summary>
public class Selectable : Component, IPointerEnterHandler, IPointerExitHandler, IPointerDownHandler, IPointerUpHandler
{
    private const float HoveredShade = 0.08f, PressedShade = -0.14f;

    private int hovering, pressing;

    /// <summary>Raised when <see cref="State"/> has changed.</summary>
    public event Action<ControlState>? StateChanged;

    /// <summary>Raised when its own switch has changed, also while a group above keeps its state disabled.</summary>
    public event Action? InteractableChanged;

    /// <summary>The control's own switch; see <see cref="IsInteractable"/>.</summary>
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

    /// <summary>Whether it reacts: its own switch and every canvas group above it allow it.</summary>
    public bool IsInteractable => Interactable && CanvasGroup.Above(Node).Interactable;

    /// <summary>
    /// The graphic that is lightened under the mouse and darkened while pressed; the one on its own node unless set.
    /// </summary>
    public Graphic? TargetGraphic { get => field ?? Node?.Get<Graphic>(); set; }

    /// <summary>Switch it off for a control that shows its <see cref="State"/> by itself.</summary>
    public bool ShadesGraphic { get; set; } = true;

    public ControlState State { get; private set; }

    /// <summary>Whether it has the keyboard.</summary>
    public bool IsSelected => Stage.Get<EventSystem>().Selected == this;

    /// <summary>Gives it the keyboard, if it is active and reacts.</summary>
    public void Select()
    {
        if (IsActiveAndEnabled && IsInteractable)
            Stage.Get<EventSystem>().Selected = this;
    }

    /// <summary>Takes the keyboard away, if it has it.</summary>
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

    /// <summary>It got the keyboard.</summary>
    protected internal virtual void OnSelect() { }

    /// <summary>It lost the keyboard.</summary>
    protected internal virtual void OnDeselect() { }

    /// <summary>Runs in every frame while it has the keyboard, before anyone else sees the keys.</summary>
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
