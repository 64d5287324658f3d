namespace Tessary.Client.Game.Hud.SidePanels;

public interface ISidePanelMediator
{
    /// <summary>Raised with the panel's node whenever it moves.</summary>
    event Action<Node>? OnPanelPositionChanged;

    bool IsViewExpanded { get; }

    SidePanelExpandDirection ExpandTo { get; }
}
