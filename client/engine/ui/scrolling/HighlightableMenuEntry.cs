namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>
/// A menu entry that <see cref="MenuEntryScrollHighlightComponent"/> highlights when the player scrolls to its section.
/// </summary>
public abstract class HighlightableMenuEntry : Component
{
    public abstract void SetHighlight(bool highlighted);
}
