/*
 * Identifies what a side panel shows; EMPTY is -1, so QUEST starts at 0.
 */
namespace Tessary.Client.Game.Hud.SidePanels;

public enum SidePanelContentId
{
    EMPTY = -1,
    QUEST,
    NOTIFICATION,
    SPIRE_PROGRESS,
    CHAT,
    SEARCH_FOUND_GUILD,
    GOODS,
    RELICS,
    RESOURCES,
}
