namespace Tessary.Platform.Input;

// Hosts report input events here. The events take effect from the next frame on, in the order in which they were reported. A key
// press after a tap waits for another frame, because the tap can change what the key does. While events are waiting, the host
// runs more frames immediately, and draws only the last one.
public sealed partial class InputState
{
    private const double TapInterval = 0.35;
    private const float TapDistance = 24;

    private readonly Queue<Fed> pending = new();
    private (double Time, Vector2 Position, int Count) lastTap;

    private enum Kind
    {
        Press,
        Move,
        Release,
        CancelAll,
        Hover,
        Leave,
        Wheel,
        Stroke,
        KeyUp,
    }

    /// <summary>Reports that a finger went down. Ignored if the finger is down already, or if its id is out of range.</summary>
    public void FeedPress(Vector2 position, int finger = 0) => pending.Enqueue(new Fed(Kind.Press, position, finger));

    /// <summary>Reports that a finger moved. Ignored if the finger is not down.</summary>
    public void FeedMove(Vector2 position, int finger = 0) => pending.Enqueue(new Fed(Kind.Move, position, finger));

    /// <summary>Reports that a finger was lifted, at its last position. Ignored if the finger is not down.</summary>
    public void FeedRelease(int finger = 0) => pending.Enqueue(new Fed(Kind.Release, Finger: finger));

    /// <summary>Cancels all touches and lets go of all keys.</summary>
    public void FeedCancel() => pending.Enqueue(new Fed(Kind.CancelAll));

    /// <summary>Reports where the mouse is. Null means that the mouse left the window.</summary>
    public void FeedHover(Vector2? position) =>
        pending.Enqueue(position is { } at ? new Fed(Kind.Hover, at) : new Fed(Kind.Leave));

    public void FeedWheel(Vector2 notches) => pending.Enqueue(new Fed(Kind.Wheel, notches));

    public void FeedKeyDown(Key key, KeyModifiers modifiers = default, bool isRepeat = false) =>
        pending.Enqueue(new Fed(Kind.Stroke, Stroke: new KeyStroke(key, modifiers, isRepeat)));

    public void FeedKeyUp(Key key) => pending.Enqueue(new Fed(Kind.KeyUp, Stroke: new KeyStroke(key)));

    public void FeedText(string text) => pending.Enqueue(new Fed(Kind.Stroke, Stroke: new KeyStroke(Key.None, Text: text)));

    private void BeginFrame()
    {
        FramesLate = IsBehind ? FramesLate + 1 : 0;
        MovementTime = IsBehind ? Math.Max(MovementTime, time.Delta) : time.Delta;
        strokes.Clear();
        Wheel = default;
        for (var i = touches.Count - 1; i >= 0; i--)
        {
            if (touches[i].IsOver)
                touches.RemoveAt(i);
            else
                touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = default };
        }

        while (pending.TryPeek(out var next) && TryApply(next))
            pending.Dequeue();
        IsBehind = pending.Count > 0;
    }

    // Adds an event to this frame. Returns false if the event would hide an earlier one, as a release would hide a press in the
    // same frame. The event and all later ones then wait for the next frame.
    private bool TryApply(in Fed fed)
    {
        switch (fed.Kind)
        {
            case Kind.Press or Kind.Move or Kind.Release:
                return TryApplyToFinger(fed);
            case Kind.CancelAll:
                return TryCancelAll();
            case Kind.Hover when Wheel != default && Hover is { } turnedAt && Vector2.Distance(turnedAt, fed.Point) > TapDistance:
                return false;
            case Kind.Hover or Kind.Leave:
                Hover = fed.Kind == Kind.Hover ? fed.Point : null;
                break;
            case Kind.Wheel:
                Wheel += fed.Point;
                break;
            case Kind.Stroke when !CanFollow(fed.Stroke):
                return false;
            case Kind.Stroke:
                strokes.Add(fed.Stroke);
                if (fed.Stroke.Key != Key.None)
                    held.Add(fed.Stroke.Key);
                break;
            case Kind.KeyUp:
                held.Remove(fed.Stroke.Key);
                break;
        }

        return true;
    }

    // Whether the key press can be part of this frame. Returns false if a touch began or ended in this frame, or after Enter,
    // Escape or Tab, because the keyboard focus may have moved. Also returns false if the same key has already gone down in this
    // frame.
    private bool CanFollow(in KeyStroke stroke)
    {
        foreach (var touch in touches)
        {
            if (touch.Phase is not (TouchPhase.Moved or TouchPhase.Stationary))
                return false;
        }

        foreach (var earlier in strokes)
        {
            if (earlier.Key is Key.Enter or Key.Escape or Key.Tab
                || (earlier.Key != Key.None && earlier.Key == stroke.Key && !stroke.IsRepeat))
                return false;
        }

        return true;
    }

    private bool TryApplyToFinger(in Fed fed)
    {
        if (fed.Kind != Kind.Move && strokes.Count > 0)
            return false;
        var index = touches.Count - 1;
        while (index >= 0 && touches[index].FingerId != fed.Finger)
            index--;
        if (index < 0)
        {
            if (fed is { Kind: Kind.Press, Finger: >= 0 and < MaxTouches })
                touches.Add(new TouchPoint(fed.Finger, TouchPhase.Began, fed.Point, default, CountTap(fed.Point)));
            return true;
        }

        var touch = touches[index];
        if (fed.Kind == Kind.Press)
            return !touch.IsOver;
        if (touch.IsOver || (fed.Kind == Kind.Move && fed.Point == touch.Position))
            return true;
        if (touch.Phase == TouchPhase.Began || (fed.Kind == Kind.Release && touch.Phase == TouchPhase.Moved))
            return false;
        touches[index] = fed.Kind == Kind.Release
            ? touch with { Phase = TouchPhase.Ended }
            : touch with { Phase = TouchPhase.Moved, Position = fed.Point, Delta = touch.Delta + fed.Point - touch.Position };
        return true;
    }

    private bool TryCancelAll()
    {
        if (touches.Exists(static touch => touch.Phase == TouchPhase.Began))
            return false;
        held.Clear();
        for (var i = 0; i < touches.Count; i++)
        {
            if (!touches[i].IsOver)
                touches[i] = touches[i] with { Phase = TouchPhase.Canceled };
        }

        return true;
    }

    private int CountTap(Vector2 position)
    {
        var follows = time.Real - lastTap.Time <= TapInterval && Vector2.Distance(position, lastTap.Position) <= TapDistance;
        lastTap = (time.Real, position, follows ? lastTap.Count + 1 : 1);
        return lastTap.Count;
    }

    private readonly record struct Fed(Kind Kind, Vector2 Point = default, int Finger = 0, KeyStroke Stroke = default);
}
