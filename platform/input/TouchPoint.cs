namespace Tessary.Platform.Input;

/// <summary>One finger, or the left mouse button, in one frame.</summary>
/// <param name="FingerId">A number from 0 to 15, which stays the same during the whole touch. The mouse is 0.</param>
/// <param name="Phase">What happened since the last frame.</param>
/// <param name="Position">In pixels from the bottom left.</param>
/// <param name="Delta">How far the finger has moved since the last frame.</param>
/// <param name="TapCount">1 for a single tap, 2 for a double tap, and so on.</param>
public readonly record struct TouchPoint(int FingerId, TouchPhase Phase, Vector2 Position, Vector2 Delta, int TapCount)
{
    /// <summary>Whether this is the last frame of the touch.</summary>
    public bool IsOver => Phase is TouchPhase.Ended or TouchPhase.Canceled;
}
