/*
 * Looks up a focus marker tooltip by id; the result can be null.
 */
namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsDataProvider
{
    IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id);
}
