using Tessary.Client.Core.Frame.Settings;

namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>How far a panel slides out.</summary>
public enum SidePanelExpandLogic
{
    /// <summary>Until its edge reaches the edge of the screen.</summary>
    PANEL_EDGE,

    /// <summary>By the size of the content that it shows.</summary>
    CONTENT_WIDTH,
}

/// <summary>Which contents each panel can have, by the panel's id.</summary>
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

    /// <summary>Whether the content is loaded with the panel, rather than when the panel's class asks for it.</summary>
    public bool AutoLoad { get; init; } = true;

    public SidePanelExpandLogic ExpandLogic { get; init; }
}

public static class SidePanelSettings
{
    public static SidePanelData GetSidePanelData(this ISettings settings, string sidePanelId) =>
        settings.Load<SidePanelConfiguration>("SidePanelConfig")?.SidePanelData.GetValueOrDefault(sidePanelId) ?? new();
}
