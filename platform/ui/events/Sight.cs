namespace Tessary.Platform.Ui.Events;

/// <summary>
/// Knows whether the user has had time to notice the element under a pointer. Users know an element if they moved the pointer to
/// it, or scrolled it under the pointer. But if an element appears by itself under a resting pointer, presses on it count only
/// after a moment.
/// </summary>
internal sealed class Sight
{
    // How long an element must be visible before a press on it counts. This is longer than the pause in the slowest double-click,
    // and longer than it takes to finish a press that was begun before the element appeared.
    private const double SecondsToSee = 0.4;
    private const int FramesToSee = 2;

    private Thing shown, known;
    private (double Time, int Frame) shownSince, lastLook;
    private double lastSteered = double.NegativeInfinity;
    private Vector2 knownPosition, lastPosition;

    /// <summary>Whether the user has had time to notice the element that is under the pointer now.</summary>
    public bool IsClear => shown.IsSame(known);

    /// <summary>
    /// Finds out whether the user has had time to notice the element under the pointer. Call this once in each frame while the
    /// pointer is on the screen.
    /// </summary>
    public void Look(PointerEvent pointer, EventSystem events, InputState input, FrameTime time)
    {
        var now = time.FrameStart;
        if (pointer.Hit?.GetInParents<IVeil>() is not null)
        {
            lastLook = (now, time.Frame);
            return;
        }

        var thing = Thing.Of(pointer.Hit);
        var wasAway = now - lastLook.Time >= SecondsToSee && time.Frame - lastLook.Frame > FramesToSee;
        var isElsewhere = Vector2.Distance(pointer.Position, knownPosition) > events.DragThreshold;
        if ((isElsewhere && pointer.IsDown) || input.Wheel != default)
            lastSteered = now;
        if (!thing.IsSame(shown))
            shownSince = (now, time.Frame);

        // The user may have pressed right after the previous frame. So the element must have been visible for long enough in that
        // frame already.
        var hasStood = lastLook.Time - shownSince.Time >= SecondsToSee
            && time.Frame - input.FramesLate - shownSince.Frame >= FramesToSee;
        if (hasStood || wasAway || isElsewhere || now - lastSteered < SecondsToSee
            || (!thing.IsSame(shown) && IsBroughtByUser(pointer, events)))
        {
            knownPosition = pointer.Position;
            known = thing;
        }

        shown = thing;
        lastPosition = pointer.Position;
        lastLook = (now, time.Frame);
    }

    /// <summary>Treats the element under the pointer as if it had just appeared.</summary>
    public void Forget()
    {
        known = new Thing(null, null, this);
        shownSince = lastLook;
        lastSteered = double.NegativeInfinity;
    }

    /// <summary>
    /// Whether the user has brought another element under the pointer, by moving the pointer or scrolling a list.
    /// </summary>
    private bool IsBroughtByUser(PointerEvent pointer, EventSystem events) =>
        (pointer.Position != lastPosition && Thing.Of(events.Raycast(lastPosition)).IsSame(shown))
        || pointer.Hit?.GetInParents<ScrollView>() is { Velocity: var speed } && speed != default;

    /// <param name="Control">The control that takes the click, or else the canvas. Null where there is no UI.</param>
    /// <param name="Topic">
    /// The hash code of the item that the control's list row shows at the moment. Null if the control is in no list row.
    /// </param>
    /// <param name="Meaning">Identifies what a click on the button does. See <see cref="Button.Meaning"/>.</param>
    private readonly record struct Thing(Node? Control, int? Topic, object? Meaning)
    {
        public static Thing Of(Node? hit)
        {
            var control = Handlers.Find<IPointerClickHandler>(hit) ?? Handlers.Find<IPointerDownHandler>(hit)
                ?? hit?.GetInParents<Canvas>()?.Node;
            return new Thing(control, control?.GetInParents<Topic>()?.Code, control?.Get<Button>()?.Meaning);
        }

        /// <summary>
        /// Whether both are the same element for the user. List rows are compared by the items that they show, because a
        /// scrolling list may show the same item in another row, or another item in the same row.
        /// </summary>
        public bool IsSame(Thing other) => Equals(Meaning, other.Meaning) && Topic == other.Topic
            && (Topic is null ? Control == other.Control : Control?.Name == other.Control?.Name);
    }
}
