using Tessary.Client.Engine.Device;

namespace Tessary.Client.Engine.Input;

/// <summary>Gives access to the touches of this frame, including the left mouse button, and reports the back key.</summary>
public sealed class TouchManager : Component
{
    private BackButtonPressedSignal.Trigger? backButtonPressed;

    public int TouchCount => Input.Touches.Length;

    private InputState Input => Stage.Get<InputState>();

    /// <summary>
    /// Touch 0 is the oldest. A resting finger has the phase <see cref="TouchPhase.Moved"/> too, and a delta of 0.
    /// </summary>
    public TouchPoint GetTouch(int index)
    {
        var touch = Input.Touches[index];
        return touch.Phase == TouchPhase.Stationary ? touch with { Phase = TouchPhase.Moved } : touch;
    }

    protected override void OnUpdate()
    {
        if (Input.BackPressed)
            backButtonPressed?.Fire();
    }

    [Inject]
    private void Initialize(BackButtonPressedSignal.Trigger trigger) => backButtonPressed = trigger;
}
