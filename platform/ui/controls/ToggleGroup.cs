namespace Tessary.Platform.Ui.Controls;

/// <summary>
/// Lets at most one of the toggles that name it be on. The old one goes off before the new one announces itself.
/// </summary>
public sealed class ToggleGroup : Component
{
    private readonly List<Toggle> toggles = [];

    /// <summary>Whether a click may switch off the one that is on; code always may.</summary>
    public bool AllowSwitchOff { get; set; }

    /// <summary>The one that is on.</summary>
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
