using System.Runtime.InteropServices;

namespace Tessary.Platform.Input;

/// <summary>
/// The stage's service that holds the user's input in the current frame. No new input arrives during a frame. The left mouse
/// button is finger 0, and positions are in pixels from the bottom left. Each phase of a touch is visible for at least one frame,
/// however short the touch was.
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

    /// <summary>
    /// The position of the mouse, whether or not a button is pressed. Null while the mouse is outside the window.
    /// </summary>
    public Vector2? Hover { get; private set; }

    /// <summary>
    /// The notches that the mouse wheel turned in this frame: y is positive away from the user, x to the right.
    /// </summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>This frame's keys and typed text, in the order they came.</summary>
    public ReadOnlySpan<KeyStroke> Strokes => CollectionsMarshal.AsSpan(strokes);

    /// <summary>Whether Escape went down in this frame.</summary>
    public bool BackPressed => WasPressed(Key.Escape);

    /// <summary>
    /// The screen rectangle of the text field that has the keyboard focus, or null. The system shows its input aids, such as
    /// suggested words, beside this rectangle.
    /// </summary>
    public Rect? TextEntryArea { get; set; }

    /// <summary>Whether some input has to wait for the next frame. That frame should then run immediately.</summary>
    public bool IsBehind { get; private set; }

    /// <summary>
    /// How many frames the input of this frame had to wait. The user has not seen these frames, because they were not drawn.
    /// </summary>
    public int FramesLate { get; private set; }

    /// <summary>
    /// How many seconds the user took for the pointer movements in this frame. This is more than <see cref="FrameTime.Delta"/> if
    /// the movements were made during an earlier, slower frame.
    /// </summary>
    public float MovementTime { get; private set; }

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

    /// <summary>Removes a key press from this frame, so that code that runs later does not react to it too.</summary>
    public void Consume(Key key)
    {
        for (var i = 0; i < strokes.Count; i++)
        {
            if (strokes[i].Key == key)
                strokes[i] = new KeyStroke(Key.None);
        }
    }
}
