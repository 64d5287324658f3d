/*
 * Shows a production whose resource type is RANDOM, with a tooltip that lists the chances of its
 * rewards.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows.Infos.Production;

public sealed class RandomProductionRow : DefaultProductionRow
{
    public override bool ShouldBeShown() => GetResourceType() == ResourceType.RANDOM;

    /// <summary>
    /// The chances are those of the current level's config; if there are none, the row has no
    /// tooltip.
    /// </summary>
    public override ITooltipConfig? GetInfoRowTooltipConfig() =>
        ProductionDataProvider.GetRandomProductionChances(CurrentLevelEntityConfig) is { } chances
            ? new TooltipConfig<SimpleWeightedRewardTooltip.Parameter>(
                new(chances, this._("Random Production")), DialogConstants.WeightedRewardTooltip)
            : null;

    /// <summary>
    /// Gives 0 if the config has no product or the product has no revenue resource.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => GetProduct(config)?.RevenueResource?.Value ?? 0;
}
