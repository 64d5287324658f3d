using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>How far a panel slides out.</summary>
public enum SidePanelExpandLogic
{
    /// <summary>The panel slides until all of it is on the screen.</summary>
    PANEL_EDGE,

    /// <summary>The panel slides by the size of the content that it shows.</summary>
    CONTENT_WIDTH,
}

/// <summary>The possible contents of each side panel. The keys are the ids of the panels.</summary>
public sealed class SidePanelConfiguration
{
    public Dictionary<string, SidePanelData> SidePanelData { get; init; } = [];
}

public sealed class SidePanelData
{
    public Dictionary<SidePanelContentId, SidePanelContentEntry> SidePanelEntries { get; init; } = [];
}

public sealed class SidePanelContentEntry
{
    /// <summary>The scene that holds the content.</summary>
    public string ContentSceneName { get; init; } = "";

    /// <summary>
    /// Whether the content is loaded together with the panel. Otherwise, the panel's class loads the content when needed.
    /// </summary>
    public bool AutoLoad { get; init; } = true;

    public SidePanelExpandLogic ExpandLogic { get; init; }
}

public static class SidePanelSettings
{
    public static SidePanelData GetSidePanelData(this ISettings settings, string sidePanelId) =>
        settings.Load<SidePanelConfiguration>("SidePanelConfig")?.SidePanelData.GetValueOrDefault(sidePanelId) ?? new();
}
