namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>Makes the control on its node a little larger under the pointer, and a little smaller while pressed.</summary>
public sealed class PressEffect : Component
{
    private const float Duration = 0.12f;

    [Wired] private readonly Selectable control = null!;

    private Vector2 restingScale;
    private Tween? tween;

    public float HoveredScale { get; set; } = 1.05f;

    public float PressedScale { get; set; } = 0.93f;

    protected override void OnWake()
    {
        restingScale = Node.LocalScale;
        control.StateChanged += state =>
        {
            var factor = state switch { ControlState.Hovered => HoveredScale, ControlState.Pressed => PressedScale, _ => 1 };
            tween?.Kill();
            tween = Node.TweenScale(restingScale * factor, Duration).WithEase(Ease.OutBack);
        };
    }
}
