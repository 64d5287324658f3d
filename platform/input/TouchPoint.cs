namespace Tessary.Platform.Input;

/// <summary>One finger, or the left mouse button, in one frame.</summary>
/// <param name="FingerId">From 0 to 15 and the same for the whole touch; the mouse is 0.</param>
/// <param name="Phase">What happened since the last frame.</param>
/// <param name="Position">In pixels from the bottom left.</param>
/// <param name="Delta">The way it moved since the last frame.</param>
/// <param name="TapCount">1, or more when it closely follows other taps at the same place.</param>
public readonly record struct TouchPoint(int FingerId, TouchPhase Phase, Vector2 Position, Vector2 Delta, int TapCount)
{
    /// <summary>Whether this is the last frame of the touch.</summary>
    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Canceled;
}
