namespace Tessary.Platform.Ui.Events;

/// <summary>
/// What the user knows to be under a pointer. Users see what they move the pointer to, and what they scroll under it. But an
/// element that appears by itself under a resting pointer has to stay for a moment before a press can be meant for it.
/// </summary>
internal sealed class Sight
{
    // How long an element must be visible before a press on it counts. This is longer than the pause in the slowest double-click,
    // and longer than it takes to finish a press that was begun before the element appeared.
    private const double SecondsToSee = 0.4;
    private const int FramesToSee = 2;

    private Thing shown, known;
    private (double Time, int Frame) since, lastLook;
    private double lastSteered = double.NegativeInfinity;
    private Vector2 place, lastPosition;

    /// <summary>Whether the user can have seen what is under the pointer now.</summary>
    public bool IsClear => shown.IsSame(known);

    /// <summary>To be called once in each frame in which the pointer is on the screen.</summary>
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
        var isElsewhere = Vector2.Distance(pointer.Position, place) > events.DragThreshold;
        if ((isElsewhere && pointer.IsDown) || input.Wheel != default)
            lastSteered = now;
        if (!thing.IsSame(shown))
            since = (now, time.Frame);

        // Counts only the time until the previous frame. If the present frame came late, the user may have pressed long before
        // it, right after the previous one was shown.
        var hasStood = lastLook.Time - since.Time >= SecondsToSee && time.Frame - input.FramesLate - since.Frame >= FramesToSee;
        if (hasStood || wasAway || isElsewhere || now - lastSteered < SecondsToSee
            || (!thing.IsSame(shown) && IsLed(pointer, events)))
        {
            place = pointer.Position;
            known = thing;
        }

        shown = thing;
        lastPosition = pointer.Position;
        lastLook = (now, time.Frame);
    }

    /// <summary>Treats what is under the pointer as if it had changed just now.</summary>
    public void Forget()
    {
        known = new Thing(null, null, this);
        since = lastLook;
        lastSteered = double.NegativeInfinity;
    }

    /// <summary>
    /// Whether the pointer has moved to something else, or a coasting list has moved something else under the pointer.
    /// </summary>
    private bool IsLed(PointerEvent pointer, EventSystem events) =>
        (pointer.Position != lastPosition && Thing.Of(events.Raycast(lastPosition)).IsSame(shown))
        || pointer.Hit?.GetInParents<ScrollView>() is { Velocity: var speed } && speed != default;

    /// <param name="Control">The control that takes the click, or else the canvas; null where there is no UI.</param>
    private readonly record struct Thing(Node? Control, int? Topic, object? Meaning)
    {
        public static Thing Of(Node? hit)
        {
            var control = Handlers.Find<IPointerClickHandler>(hit) ?? Handlers.Find<IPointerDownHandler>(hit)
                ?? hit?.GetInParents<Canvas>()?.Node;
            return new Thing(control, control?.GetInParents<Topic>()?.Code, control?.Get<Button>()?.Meaning);
        }

        /// <summary>
        /// Compares topics where there are any: a list may show the same item on another row, and another item on the same row.
        /// </summary>
        public bool IsSame(Thing other) => Equals(Meaning, other.Meaning) && Topic == other.Topic
            && (Topic is null ? Control == other.Control : Control?.Name == other.Control?.Name);
    }
}
