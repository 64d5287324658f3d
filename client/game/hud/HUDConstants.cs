/*
 * Names the screen edges under which HUDModel files side panels, one panel each.
 */
namespace Tessary.Client.Game.Hud;

public static class HUDConstants
{
    public enum SidePanelPosition
    {
        LEFT,
        TOP,
        RIGHT,
    }
}
