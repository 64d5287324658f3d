namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// A group of toggles of which at most one is on. A toggle joins through its property <see cref="Toggle.Group"/>. When a toggle
/// is switched on, the previous one is switched off before the new one raises its event.
/// </summary>
public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> toggles = [];

    /// <summary>Whether a click can switch off the toggle that is on. Code can always switch it off.</summary>
    public bool AllowSwitchOff { get; set; }

    /// <summary>The toggle that is on, or null.</summary>
    public Toggle? Active => toggles.Find(static toggle => toggle.IsOn);

    public void SwitchAllOff() => SwitchOffExcept(null);

    internal void Add(Toggle toggle)
    {
        toggles.Add(toggle);
        if (toggle.IsOn)
            SwitchOffExcept(toggle);
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal void SwitchOffExcept(Toggle? kept)
    {
        foreach (var toggle in toggles.FindAll(toggle => toggle != kept))
            toggle.IsOn = false;
    }
}
