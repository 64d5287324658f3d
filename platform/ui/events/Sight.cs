namespace Tessary.Platform.Ui.Events;

/// <summary>
/// What the user knows to be under a pointer. The eye leads a hand that moves, and follows what the hand moves; but what changes
/// by itself under a resting pointer has to stand for a moment before a press can be meant for it.
/// </summary>
internal sealed class Sight
{
    // The second press of the slowest double-click comes sooner, and so does any press that was under way before the change.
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

        // What the hand does in this frame it may have done right after the last one, which is long ago on a slow machine.
        var hasStood = lastLook.Time - since.Time >= SecondsToSee && time.Frame - input.FramesLate - since.Frame >= FramesToSee;
        if (hasStood || wasAway || isElsewhere || now - lastSteered < SecondsToSee
            || (!thing.IsSame(shown) && IsLed(pointer, events)))
            (place, known) = (pointer.Position, thing);
        (shown, lastPosition, lastLook) = (thing, pointer.Position, (now, time.Frame));
    }

    /// <summary>As if what is under the pointer had changed just now.</summary>
    public void Forget() => (known, since, lastSteered) = (new Thing(null, null, this), lastLook, double.NegativeInfinity);

    /// <summary>Whether the pointer has come to something else, or a list that coasts has brought it.</summary>
    private bool IsLed(PointerEvent pointer, EventSystem events) =>
        (pointer.Position != lastPosition && Thing.Of(events.Raycast(lastPosition)).IsSame(shown))
        || pointer.Hit?.GetInParents<ScrollView>() is { Velocity: var speed } && speed != default;

    /// <param name="Control">What takes the click, or else the canvas; nothing on the ground.</param>
    private readonly record struct Thing(Node? Control, int? Topic, object? Meaning)
    {
        public static Thing Of(Node? hit)
        {
            var control = Handlers.Find<IPointerClickHandler>(hit) ?? Handlers.Find<IPointerDownHandler>(hit)
                ?? hit?.GetInParents<Canvas>()?.Node;
            return new Thing(control, control?.GetInParents<Topic>()?.Code, control?.Get<Button>()?.Meaning);
        }

        /// <summary>A list may show the same item on another row, and another item on the same.</summary>
        public bool IsSame(Thing other) => Equals(Meaning, other.Meaning) && Topic == other.Topic
            && (Topic is null ? Control == other.Control : Control?.Name == other.Control?.Name);
    }
}
