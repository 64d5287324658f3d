namespace Tessary.Client.Engine.Input;

/// <summary>
/// Reports clicks and pinches anywhere on the screen, even over the UI and even while the gestures on maps are switched off.
/// </summary>
public sealed class EventHandler : Component
{
    private Vector2 mouseButton1DownPosition;

    /// <summary>A click: the mouse button was released near the place where it was pressed.</summary>
    public event Action<Vector2>? OnMouse1Down;

    /// <summary>
    /// Two fingers move apart, as for zooming in. Passes the point halfway between them, and their old distance minus their new
    /// distance in pixels.
    /// </summary>
    public event Action<Vector2, float>? OnPinchIn;

    /// <summary>
    /// Two fingers move towards each other or keep their distance. Passes the same values as <see cref="OnPinchIn"/>.
    /// </summary>
    public event Action<Vector2, float>? OnPinchOut;

    /// <summary>A press counts as a click only if it is released fewer than this many pixels from where it began.</summary>
    public int ButtonReleaseFuzzyValue { get; set; } = 5;

    protected override void OnUpdate()
    {
        switch (Stage.Get<InputState>().Touches)
        {
            case [var a, var b]:
                var span = a.Position - b.Position;
                var change = (span - a.Delta + b.Delta).Length() - span.Length();
                (change < 0 ? OnPinchIn : OnPinchOut)?.Invoke((a.Position + b.Position) / 2, change);
                break;
            case [{ Phase: TouchPhase.Began } touch]:
                mouseButton1DownPosition = touch.Position;
                break;
            case [{ Phase: TouchPhase.Ended } touch]
                when Vector2.Distance(touch.Position, mouseButton1DownPosition) < ButtonReleaseFuzzyValue:
                OnMouse1Down?.Invoke(touch.Position);
                break;
        }
    }
}
