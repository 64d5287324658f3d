using Tessary.Client.Engine.Device;

namespace Tessary.Client.Engine.Input;

/// <summary>The touches of the frame, the left mouse button among them, and the back key.</summary>
public sealed class TouchManager : Component
{
    private BackButtonPressedSignal.Trigger? backButtonPressed;

    public int TouchCount => Input.Touches.Length;

    private InputState Input => Stage.Get<InputState>();

    /// <summary>The oldest first. A resting finger counts as moved, by nothing.</summary>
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
