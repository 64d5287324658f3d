namespace Tessary.Client.Game.Research;

public sealed class FocusMarkerTooltipsModel : InvalidatableModel, IFocusMarkerTooltipsModelGetter, IFocusMarkerTooltipsModelSetter
{
    private readonly Dictionary<string, IFocusMarkerTooltip> tooltipsById = [];

    public IFocusMarkerTooltip? GetFocusMarkerTooltip(string? id) => id is null ? null : tooltipsById.GetValueOrDefault(id);

    public void SetTooltips(IEnumerable<IFocusMarkerTooltip> tooltips)
    {
        tooltipsById.Clear();
        foreach (var tooltip in tooltips)
            tooltipsById[tooltip.Id] = tooltip;
    }

    public override void Invalidate() => tooltipsById.Clear();
}
