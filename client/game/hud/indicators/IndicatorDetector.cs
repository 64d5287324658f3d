/*
 * Finds the count for a badge by reading its id as a resource set, then a group, then a single
 * indicator.
 */
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Hud.Indicators;

public sealed class IndicatorDetector(IIndicatorsModelGetters indicators, IResourceModel resources) : IIndicatorDetector
{
    public int Detect(IndicatorId id)
    {
        if (ResourceSetId.GetResourceSetIdForString(id.Name) is { } set && resources.HasResourceSet(set))
            return resources.GetResourceSet(set).Sum(type => indicators.GetIndicatorValue(new IndicatorId(type.GetName())));
        // An unknown group also totals 0, so both cases fall through.
        return indicators.GetGroupTotalValue(id) is not 0 and var total ? total : indicators.GetIndicatorValue(id);
    }
}
