namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>A button that opens one tab of the selected building's window.</summary>
public sealed class BuildingButtonComponent : Component
{
    /// <summary>Entries of the window table, by name. Without a content, the window opens on its first tab.</summary>
    [Wired] public string Window { get; private set; } = "";

    /// <inheritdoc cref="Window"/>
    [Wired] public string TabContent { get; private set; } = "";

    /// <summary>Names the tab condition under which the button shows.</summary>
    [Wired] public string Condition { get; private set; } = "No condition";

    /// <summary>Empty for none.</summary>
    [Wired] public string FeatureFlag { get; private set; } = "";

    [Wired] public Button Button { get; private set; } = null!;
}
