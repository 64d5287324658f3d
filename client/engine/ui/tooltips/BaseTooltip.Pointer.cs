using Tessary.Client.Engine.Input;

namespace Tessary.Client.Engine.Ui.Tooltips;

// Opens and closes the tooltip in response to the mouse, touches and the Escape key.
public partial class BaseTooltip : IPointerClickHandler, IPointerEnterHandler, IPointerExitHandler
{
    private const float RestTime = 0.4f;

    /// <summary>The mouse counts as resting while it moves at most this many pixels per frame.</summary>
    private const float RestingDrift = 3;

    [Wired] private readonly bool isOpeningAutomatically = true, isClosingAutomatically = true, isClosingOnTouchUp;

    private IInputController? inputController;
    private PointerEvent? waitingPointer;
    private float rested;
    private bool? isOpeningOnHover;
    private bool isPeeking, isUnasked, hasPointerMoved;

    /// <summary>
    /// Whether a tooltip is open that the player has opened on purpose, not only by resting the mouse. Tooltips that do not close
    /// automatically do not count.
    /// </summary>
    public static bool WasOneOpened =>
        Stage.Current.Get<Newest>().Trigger is { IsOpen: true, isClosing: false, isPeeking: false, isUnasked: false };

    /// <summary>
    /// Whether the tooltip opens when the mouse rests on its trigger. By default, this is true if a click opens the tooltip.
    /// </summary>
    public bool IsOpeningOnHover
    {
        get => isOpeningOnHover ?? isOpeningAutomatically;
        set => isOpeningOnHover = value;
    }

    /// <summary>Whether there is anything to show. Without content, the resting mouse does not open the tooltip.</summary>
    protected virtual bool HasContent => dialogName is not null;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (isOpeningAutomatically && (HasContent || dialogName is null))
            ShowTooltip();
    }

    public void OnPointerEnter(PointerEvent pointer)
    {
        if (IsOpeningOnHover && pointer.FingerId == 0)
        {
            waitingPointer = pointer;
            rested = 0;
            hasPointerMoved = pointer.Delta != default;
        }
    }

    public void OnPointerExit(PointerEvent pointer)
    {
        ForgetPointer();
        if (isPeeking)
            HideTooltip();
    }

    /// <inheritdoc cref="OnDisable"/>
    protected override void OnStart()
    {
        if (inputController is null)
        {
            Log.Error($"Tooltip {GetType().Name} with name {Node.Name} trying to open dialog {dialogName} was not injected "
                + "and can not listen to touch events");
        }
    }

    protected sealed override void OnLateUpdate()
    {
        if (waitingPointer is { } pointer)
            WaitForRest(pointer);
        if (IsOpen && !isClosing && isClosingAutomatically && Time.Frame > tooltipLoadedFrame
            && (IsTouchedAway() || IsScrolled() || IsTriggerHidden() || Stage.Get<InputState>().BackPressed))
            HideTooltip();
        else if (IsOpen && !isClosingAutomatically)
            tooltipComponent!.Canvas.Enabled = !IsTriggerHidden();
    }

    [Inject]
    private void Initialize(IInputController input) => inputController = input;

    private void ForgetPointer() => waitingPointer = null;

    // Opens the tooltip after the mouse has rested on the trigger. After a click or an opening, the mouse must leave the trigger
    // and come back. Otherwise, a tooltip that the player has closed would open again.
    private void WaitForRest(PointerEvent pointer)
    {
        if (pointer.IsDown)
        {
            ForgetPointer();
            return;
        }

        // An element that has appeared under the resting mouse does not open its tooltip until the mouse moves.
        hasPointerMoved |= pointer.Delta != default;
        var rests = hasPointerMoved && pointer.Delta.Length() <= RestingDrift && Handlers.Find<BaseTooltip>(pointer.Hit) == Node;
        rested = rests ? rested + Time.Delta : 0;
        if (rested < RestTime || IsOpen || !HasContent)
            return;
        ForgetPointer();
        Open();
        if (IsOpen)
            SetPeeking(true);
    }

    // `peeks` means that the tooltip is open only because the mouse rests on the trigger. Such a tooltip ignores the pointer.
    // Otherwise, a tooltip that covers the trigger would close itself.
    private void SetPeeking(bool peeks)
    {
        isPeeking = peeks;
        tooltipComponent!.CanvasGroup.BlocksRaycasts = !peeks && !isClosing;
    }

    private bool IsTouchedAway()
    {
        if (inputController is not { TouchCount: > 0 })
            return false;
        var touch = inputController.GetTouch(0);
        if (isClosingOnTouchUp ? !touch.IsOver : touch.Phase != TouchPhase.Began)
            return false;
        var hit = Stage.Get<EventSystem>().Raycast(touch.Position);
        var isAboutToStay = isPeeking && isOpeningAutomatically && Handlers.Find<IPointerClickHandler>(hit) == Node;
        return !isAboutToStay && !IsOwn(Handlers.Find<Selectable>(hit)) && !IsOwn(Handlers.Find<BaseTooltip>(hit));
    }

    private bool IsScrolled() =>
        Stage.Get<InputState>().Wheel != default && !IsOwn(Stage.Get<EventSystem>().Module.Pointer(0).Hit);

    // Checks the canvas, because a window that is hidden behind a newer one stays active. Only its canvas is disabled.
    private bool IsTriggerHidden() => Node.GetInParents<Canvas>()?.Root is { Enabled: false };

    private bool IsOwn(Node? node) => node is not null && IsOpen && node.IsInside(tooltipComponent!.Node);

    // Closes the previous tooltip, because only one should be open. Exceptions are a tooltip for an element inside another
    // tooltip, and tooltips that do not close automatically.
    private void ReplaceNewest()
    {
        var newest = Stage.Get<Newest>();
        if (!isClosingAutomatically || newest.Trigger?.IsOwn(Node) == true)
            return;
        newest.Trigger?.HideTooltip();
        newest.Trigger = this;
    }

    private void LeaveNewest()
    {
        if (Stage.Get<Newest>() is var newest && newest.Trigger == this)
            newest.Trigger = null;
    }

    private sealed class Newest
    {
        public BaseTooltip? Trigger { get; set; }
    }
}
