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

    // Does not use `IsInteractable`, because the control would flicker whenever the whole window is locked for a moment.
    private void Show() => look.Alpha = control.Interactable ? 1 : DisabledAlpha;
}
