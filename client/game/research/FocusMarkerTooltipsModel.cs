/*
 * Keeps the focus marker tooltips by id, with separate interfaces for reading and writing. Lookups
 * find nothing until SetTooltips has run, and again after Invalidate.
 */
namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsModelGetter
{
    IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id);
}

public interface IFocusMarkerTooltipsModelSetter
{
    /// <summary>Replaces all tooltips. If several tooltips have the same id, the last one is kept.</summary>
    void SetTooltips(IEnumerable<IFocusMarkerTooltip> tooltips);
}

public sealed class FocusMarkerTooltipsModel
    : InvalidatableModel, IFocusMarkerTooltipsModelGetter, IFocusMarkerTooltipsModelSetter
{
    private readonly Dictionary<string, IFocusMarkerTooltip> tooltipsById = [];

    /// <summary>
    /// The dictionary would throw on a null key, so null is answered first. An unknown id also
    /// gives null.
    /// </summary>
    public IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id) => id is null ? null : tooltipsById.GetValueOrDefault(id);

    public void SetTooltips(IEnumerable<IFocusMarkerTooltip> tooltips)
    {
        // Cleared first, so that ids absent from the new sequence do not survive.
        tooltipsById.Clear();
        foreach (var tooltip in tooltips)
            tooltipsById[tooltip.Id] = tooltip;
    }

    public override void Invalidate() => tooltipsById.Clear();
}
