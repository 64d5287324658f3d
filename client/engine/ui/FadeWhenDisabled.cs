namespace Tessary.Client.Engine.Ui;

/// <summary>Lets the control on its node pale while it cannot be used.</summary>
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

    // Looks at the control's own switch alone: it must not flicker when its window locks all controls for a moment.
    private void Show() => look.Alpha = control.Interactable ? 1 : DisabledAlpha;
}
