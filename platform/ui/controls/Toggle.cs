namespace Tessary.Platform.Ui.Controls;

/// <summary>A control that a click switches on or off.</summary>
public class Toggle : Selectable, IPointerClickHandler
{
    private bool isOn;

    /// <summary>Raised when <see cref="IsOn"/> has changed, by the user or by code.</summary>
    public event Action<bool>? ValueChanged;

    public bool IsOn
    {
        get => isOn;
        set => Set(value, notify: true);
    }

    /// <summary>The node that is active while the toggle is on.</summary>
    [Wired]
    public Node? Checkmark
    {
        get;
        set => (field = value)?.SetActive(isOn);
    }

    /// <summary>The group to which the toggle belongs. At most one toggle of a group is on.</summary>
    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Remove(this);
            (field = value)?.Add(this);
        }
    }

    /// <summary>
    /// Sets <see cref="IsOn"/> without raising <see cref="ValueChanged"/> of this toggle. If another toggle of the group is
    /// switched off as a result, that toggle still raises its event.
    /// </summary>
    public void SetWithoutNotify(bool on) => Set(on, notify: false);

    /// <summary>Removes all listeners of <see cref="ValueChanged"/>.</summary>
    public void RemoveAllListeners() => ValueChanged = null;

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable && !(isOn && Group is { AllowSwitchOff: false }))
            IsOn = !isOn;
    }

    protected override void OnDestroy() => Group = null;

    private void Set(bool on, bool notify)
    {
        if (isOn == on)
            return;
        isOn = on;
        Checkmark?.SetActive(on);
        if (on)
            Group?.SwitchOffExcept(this);
        if (notify)
            ValueChanged?.Invoke(on);
    }
}
