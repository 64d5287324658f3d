using Tessary.Client.Game.Hud.SidePanels;

namespace Tessary.Client.Game.Hud.Events;

/// <summary>Moves the event buttons aside for as long as the panel at the left edge would cover them.</summary>
public sealed class EventHudMediator : Component
{
    private const float PANEL_EVENT_HUD_SPACE = 75;

    [Inject] private readonly IHUDModelDataProvider hud = null!;

    private ISidePanelMediator? sidePanel;
    private Vector2 startingPosition;

    protected override void OnStart()
    {
        startingPosition = Node.AnchoredPosition;
        sidePanel = hud.GetSidePanel(HUDConstants.SidePanelPosition.LEFT);
        if (sidePanel is not null)
            sidePanel.OnPanelPositionChanged += MoveAside;
    }

    protected override void OnDestroy()
    {
        if (sidePanel is not null)
            sidePanel.OnPanelPositionChanged -= MoveAside;
    }

    private void MoveAside(Node panel) => Node.AnchoredPosition = startingPosition with
    {
        X = Math.Max(panel.AnchoredPosition.X + panel.Size.X + PANEL_EVENT_HUD_SPACE, startingPosition.X),
    };
}
