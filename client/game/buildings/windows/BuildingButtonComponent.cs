namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>A button that opens one tab of the selected building's window.</summary>
public sealed class BuildingButtonComponent : Component
{
    /// <summary>The name of the field in <c>DialogConstants</c> that contains the window to open.</summary>
    [Wired] public string Window { get; private set; } = "";

    /// <summary>The name of the tab to open. If this is empty, the window opens on its first available tab.</summary>
    [Wired] public string TabContent { get; private set; } = "";

    /// <summary>The name of the condition under which the button is shown.</summary>
    [Wired] public string Condition { get; private set; } = "No condition";

    /// <summary>The name of a feature. If it is disabled, the button is hidden. Empty if the button needs none.</summary>
    [Wired] public string FeatureFlag { get; private set; } = "";

    [Wired] public Button Button { get; private set; } = null!;
}
