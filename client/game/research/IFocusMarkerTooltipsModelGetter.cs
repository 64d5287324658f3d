/*
 * Gives read-only access to the tooltips, apart from the setter interface.
 */
namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsModelGetter
{
    IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id);
}
