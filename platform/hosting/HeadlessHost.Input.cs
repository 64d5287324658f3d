namespace Tessary.Platform.Hosting;

// Simulates a user with mouse and keyboard. Positions are in pixels from the bottom left. Each method also runs the frames in
// which its input takes effect.
public sealed partial class HeadlessHost
{
    public InputState Input => Stage.Get<InputState>();

    /// <summary>Puts a finger on the screen. Finger 0 is the left mouse button.</summary>
    public void Press(Vector2 position, int finger = 0)
    {
        if (finger == 0)
            Input.FeedHover(position);
        Input.FeedPress(position, finger);
        RunFrames();
    }

    /// <summary>
    /// Moves a finger that is on the screen. Finger 0 is the mouse, which can also move while no button is pressed.
    /// </summary>
    public void Move(Vector2 position, int finger = 0)
    {
        if (finger == 0)
            Input.FeedHover(position);
        Input.FeedMove(position, finger);
        RunFrames();
    }

    public void Release(int finger = 0)
    {
        Input.FeedRelease(finger);
        RunFrames();
    }

    public void Tap(Vector2 position)
    {
        Press(position);
        Release();
    }

    /// <summary>
    /// Taps the centre of a node on an overlay canvas. If another node covers the centre, that node is tapped instead.
    /// </summary>
    public void Tap(Node node) => Tap(node.WorldRect.Center);

    /// <summary>Presses, moves in a straight line over the given number of frames, and releases.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 10)
    {
        Press(from);
        for (var i = 1; i <= frames; i++)
            Move(Vector2.Lerp(from, to, (float)i / frames));
        Release();
    }

    /// <summary>Turns the mouse wheel over a position. Positive notches turn the wheel away from the user.</summary>
    public void Scroll(Vector2 position, float notches)
    {
        Input.FeedHover(position);
        Input.FeedWheel(new Vector2(0, notches));
        RunFrames();
    }

    /// <summary>Presses a key and lets it go.</summary>
    public void PressKey(Key key, KeyModifiers modifiers = default)
    {
        Input.FeedKeyDown(key, modifiers);
        Input.FeedKeyUp(key);
        RunFrames();
    }

    /// <summary>Types the text character by character, within one frame.</summary>
    public void Type(string text)
    {
        foreach (var character in text.EnumerateRunes())
            Input.FeedText(character.ToString());
        RunFrames();
    }
}
