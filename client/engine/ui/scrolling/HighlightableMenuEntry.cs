namespace Tessary.Client.Engine.Ui.Scrolling;

/// <summary>An entry of a menu that follows a <see cref="MenuEntryScrollHighlightComponent"/>.</summary>
public abstract class HighlightableMenuEntry : Component
{
    public abstract void SetHighlight(bool highlighted);
}
