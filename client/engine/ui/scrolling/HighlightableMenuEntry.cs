namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>A menu entry that <see cref="MenuEntryScrollHighlightComponent"/> highlights when its section is in view.</summary>
public abstract class HighlightableMenuEntry : Component
{
    public abstract void SetHighlight(bool highlighted);
}
