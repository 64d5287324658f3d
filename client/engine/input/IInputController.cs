namespace Tessary.Client.Engine.Input;

/// <summary>
/// The gestures on the maps, raised after all updates of a frame. Positions are pixels from the bottom left, and the last
/// argument says that the gesture belongs to the UI: one that began there does so to its end.
/// </summary>
public interface IInputController
{
    /// <summary>Position, isOverUI.</summary>
    event Action<Vector2, bool> OnJustPressed;

    /// <summary>
    /// Position, isOverUI. Exactly one follows every press. One that is no tap and no drop (input was switched off, the window
    /// lost the focus, a second finger joined) counts as over the UI.
    /// </summary>
    event Action<Vector2, bool> OnJustReleased;

    /// <summary>Position, seconds since the press, isOverUI; about ten times a second while the pointer rests.</summary>
    event Action<Vector2, float, bool> OnHeld;

    /// <summary>
    /// Last position, position, the step between them, isOverUI. A drag that began on the map may cross the UI.
    /// </summary>
    event Action<Vector2, Vector2, Vector2, bool> OnPanning;

    /// <summary>Distance factor (below 1 zooms in), centre, isOverUI; from two fingers or the wheel.</summary>
    event Action<float, Vector2, bool> OnPinching;

    /// <summary>How many pixels a released drag coasts in this frame.</summary>
    event Action<Vector2> OnInertialPanning;

    /// <summary>The touches of this frame, even while the gestures are off.</summary>
    int TouchCount { get; }

    TouchPoint GetTouch(int index);

    /// <summary>Switches them off or on for one owner, from the next frame. They work while no owner has them off.</summary>
    void SetActive(bool active, object owner);
}
