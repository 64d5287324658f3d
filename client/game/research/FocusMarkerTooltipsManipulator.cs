/*
 * Converts raw tooltip records into the client's tooltip objects and hands them to the model,
 * which replaces its content with them.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Research;

public interface IFocusMarkerTooltipsManipulator
{
    void SetFocusMarkerTooltips(IEnumerable<FocusMarkerTooltipVO> tooltips);
}

public sealed class FocusMarkerTooltipsManipulator(IFocusMarkerTooltipsModelSetter model) : IFocusMarkerTooltipsManipulator
{
    /// <summary>
    /// The outer query is lazy, so records are converted while the model enumerates them. Missing
    /// components become an empty list.
    /// </summary>
    public void SetFocusMarkerTooltips(IEnumerable<FocusMarkerTooltipVO> tooltips) =>
        model.SetTooltips(tooltips.Select(tooltip => new FocusMarkerTooltip(
            tooltip.id,
            [.. (tooltip.components ?? []).Select(component => new TooltipComponent(TypeOf(component.type), component.value))])));

    /// <summary>
    /// Matches the exact text with its trailing underscore: "title" without it gives Unknown, as
    /// does null.
    /// </summary>
    private static TooltipComponentType TypeOf(string? type) => type switch
    {
        "title_" => TooltipComponentType.Title,
        "description_" => TooltipComponentType.Description,
        _ => TooltipComponentType.Unknown,
    };
}
