namespace Tessary.Client.Game.Hud.SidePanels;

/// <summary>How far a panel slides out.</summary>
public enum SidePanelExpandLogic
{
    /// <summary>Until its edge reaches the edge of the screen.</summary>
    PANEL_EDGE,

    /// <summary>By the size of the content that it shows.</summary>
    CONTENT_WIDTH,
}
