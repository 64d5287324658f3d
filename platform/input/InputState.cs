using System.Runtime.InteropServices;

namespace Tessary.Platform.Input;

/// <summary>
/// What the user does in this frame; a stage service that stays the same throughout a frame. The left mouse button is finger 0,
/// and positions are pixels from the bottom left. A touch shows each of its phases for a frame, however short it was.
/// </summary>
public sealed partial class InputState
{
    public const int MaxTouches = 16;

    private readonly List<TouchPoint> touches = new(MaxTouches);
    private readonly List<KeyStroke> strokes = [];
    private readonly HashSet<Key> held = [];
    private readonly FrameTime time = Stage.Current.Time;

    public InputState() => Stage.Current.On(FramePhase.Input, BeginFrame);

    /// <summary>The fingers that are down or lifted in this frame, oldest first.</summary>
    public ReadOnlySpan<TouchPoint> Touches => CollectionsMarshal.AsSpan(touches);

    /// <summary>Where the mouse is, pressed or not; null while it is outside the window.</summary>
    public Vector2? Hover { get; private set; }

    /// <summary>The notches the wheel turned in this frame: y away from the user, x to the right.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>This frame's keys and typed text, in the order they came.</summary>
    public ReadOnlySpan<KeyStroke> Strokes => CollectionsMarshal.AsSpan(strokes);

    /// <summary>Whether Escape went down in this frame.</summary>
    public bool BackPressed => WasPressed(Key.Escape);

    /// <summary>
    /// The screen rectangle of the field that takes text, or null. A window delivers text only while this is set, and places the
    /// system's input aids beside it.
    /// </summary>
    public Rect? TextEntryArea { get; set; }

    /// <summary>Whether there is input left that this frame could not show, so that the next frame should come soon.</summary>
    public bool IsBehind { get; private set; }

    /// <summary>How many frames ago the player did what this frame shows. The frames since then were not drawn.</summary>
    public int FramesLate { get; private set; }

    /// <summary>
    /// How many seconds the player took for the movements that this frame shows. After a slow frame, its input is spread over
    /// several short frames. So this can be longer than <see cref="FrameTime.Delta"/>.
    /// </summary>
    public float Span { get; private set; }

    /// <summary>Whether the key went down in this frame; repeats do not count.</summary>
    public bool WasPressed(Key key)
    {
        foreach (var stroke in strokes)
        {
            if (stroke.Key == key && !stroke.IsRepeat)
                return true;
        }

        return false;
    }

    public bool IsHeld(Key key) => held.Contains(key);

    /// <summary>Takes a key out of this frame, so that code that looks at the keys later does not act on it too.</summary>
    public void Consume(Key key)
    {
        for (var i = 0; i < strokes.Count; i++)
        {
            if (strokes[i].Key == key)
                strokes[i] = new KeyStroke(Key.None);
        }
    }
}
