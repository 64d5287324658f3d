namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>A button that can be greyed out.</summary>
public interface ISimpleButtonComponent
{
    bool IsButtonActive { get; }

    void AddOnClickListener(Action action);

    /// <summary>Removes all handlers except the template's <c>on-click</c>, and adds the action.</summary>
    void OverwriteOnClickListener(Action action);

    void RemoveAllOnClickListeners();

    void RemoveOnClickListener(Action action);

    void ActivateButton();

    void DeactivateButton();

    void SetButtonActive(bool active);
}

public class SimpleButtonComponent : Component, ISimpleButtonComponent
{
    /// <summary>Set by templates. Code calls <see cref="SetButtonActive"/> instead.</summary>
    [Wired]
    public bool IsActive { get; private set; } = true;

    public bool IsButtonActive => IsActive;

    [Wired]
    public Button Button { get; private set; } = null!;

    public void AddOnClickListener(Action action) => Button.Clicked += action;

    public void OverwriteOnClickListener(Action action)
    {
        RemoveAllOnClickListeners();
        AddOnClickListener(action);
    }

    public void RemoveAllOnClickListeners() => Button?.RemoveAllListeners();

    public void RemoveOnClickListener(Action action) => Button.Clicked -= action;

    public void ActivateButton() => SetButtonActive(true);

    public void DeactivateButton() => SetButtonActive(false);

    public void SetButtonActive(bool active)
    {
        if (IsActive == active)
            return;
        IsActive = active;
        UpdateState();
    }

    protected override void OnWake() => UpdateState();

    protected override void OnDestroy() => RemoveAllOnClickListeners();

    private void UpdateState()
    {
        Button.Interactable = IsActive;
        Node.Get<DesaturateShaderGroup>()?.Desaturate(!IsActive);
    }
}
