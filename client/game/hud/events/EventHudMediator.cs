using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>Moves buttons aside for as long as a side panel would cover them.</summary>
public sealed class EventHudMediator : Component
{
    /// <summary>How far the buttons are moved while the panel is open.</summary>
    [Wired] private readonly Vector2 aside = new(558, 0);

    /// <summary>The edge of the screen at which the panel lies.</summary>
    [Wired] private readonly HUDConstants.SidePanelPosition panelAt = HUDConstants.SidePanelPosition.LEFT;

    [Inject] private readonly IHUDModelDataProvider hud = null!;

    private ISidePanelMediator? sidePanel;
    private Vector2 startingPosition;

    protected override void OnStart()
    {
        startingPosition = Node.AnchoredPosition;
        sidePanel = hud.GetSidePanel(panelAt);
        if (sidePanel is not null)
            sidePanel.OnPanelPositionChanged += MoveAside;
    }

    protected override void OnDestroy()
    {
        if (sidePanel is not null)
            sidePanel.OnPanelPositionChanged -= MoveAside;
    }

    private void MoveAside(Node panel) =>
        Node.AnchoredPosition = startingPosition + aside * (1 - Math.Abs(panel.AnchoredPosition.X) / panel.Size.X);
}
