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

    // Ignores a lock on all controls of the window. Such a lock lasts only a moment, and the control would flicker.
    private void Show() => look.Alpha = control.Interactable ? 1 : DisabledAlpha;
}
