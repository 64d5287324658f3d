/*
 * Shows a tooltip for a relic's boost. The base class takes the resource type and the boost as one
 * parameter, and ShouldDisplayTooltip switches the tooltip through Enabled.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;

namespace Tessary.Client.Engine.Ui.Tooltips.Info;

/// <param name="ResourceType">The relic's.</param>
public readonly record struct RelicBoostTooltipParams(ResourceType ResourceType, RelicBoost? RelicBoost);

public sealed class RelicBoostTooltip() : BaseTooltipWithParam<RelicBoostTooltipParams>(DialogConstants.RelicBoostTooltip)
{
    public void ShouldDisplayTooltip(bool show) => Enabled = show;
}
