/*
 * Lists the directions that a panel can report through ISidePanelMediator.ExpandTo.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public enum SidePanelExpandDirection
{
    Left,
    Right,
    Bottom,
}
