namespace Tessary.Client.Engine.Ui;

/// <summary>Makes the control on its node half transparent while the control is disabled.</summary>
public sealed class FadeWhenDisabled : Component
{
    private const float DisabledAlpha = 0.45f;

    [Wired] private readonly Selectable control = null!;
    [Wired] private readonly CanvasGroup look = null!;

    protected override void OnWake()
    {
        control.InteractableChanged += Show;
        Show();
    }

    // `IsInteractable` is also false while the whole window is locked for a moment, and would make the control flicker.
    private void Show() => look.Alpha = control.Interactable ? 1 : DisabledAlpha;
}
