namespace Tessary.Client.Engine.Ui.Buttons;

/// <summary>A button that can be greyed out.</summary>
public interface ISimpleButtonComponent
{
    bool IsButtonActive { get; }

    void AddOnClickListener(Action action);

    /// <summary>Makes the action the only handler added by code.</summary>
    void OverwriteOnClickListener(Action action);

    void RemoveAllOnClickListeners();

    void RemoveOnClickListener(Action action);

    void ActivateButton();

    void DeactivateButton();

    void SetButtonActive(bool active);
}
