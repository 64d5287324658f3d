/*
 * Forwards tooltip lookups to the model's getter, null ids included.
 */
namespace Tessary.Client.Game.Research;

public sealed class FocusMarkerTooltipsDataProvider(IFocusMarkerTooltipsModelGetter model) : IFocusMarkerTooltipsDataProvider
{
    public IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id) => model.GetFocusMarkerTooltip(id);
}
