/*
 * Shows a production whose outcome is random, with the possible rewards and their chances in a
 * tooltip.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards.Tooltips;

namespace Tessary.Client.Game.Buildings.Infos.Production;

public sealed class RandomProductionRow : DefaultProductionRow
{
    /// <summary>
    /// Replaces the inherited check, so neither the pet rule nor the base class can hide a random
    /// product.
    /// </summary>
    public override bool ShouldBeShown() => GetResourceType() == ResourceType.RANDOM;

    public override ITooltipConfig? GetInfoRowTooltipConfig() =>
        ProductionDataProvider.GetRandomProductionChances(CurrentLevelEntityConfig) is { } chances
            ? new TooltipConfig<SimpleWeightedRewardTooltip.Parameter>(
                new(chances, this._("Random Production")), DialogConstants.WeightedRewardTooltip)
            : null;

    /// <summary>
    /// The inherited method gives 0 for random revenue, so the configured amount is read here, with
    /// 0 if there is none.
    /// </summary>
    protected override int GetInternalValue(ICityEntityConfig config) => GetProduct(config)?.RevenueResource?.Value ?? 0;
}
