/*
 * Connects a relic type and its optional boost with the relic boost dialog. The boost is null when
 * a view shows a placeholder, and the type alone then has to be enough for the content.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Relics;

/// <param name="ResourceType">The resource type of the relic.</param>
public readonly record struct RelicBoostTooltipParams(ResourceType ResourceType, RelicBoost? RelicBoost);

public sealed class RelicBoostTooltip() : BaseTooltipWithParam<RelicBoostTooltipParams>(DialogConstants.RelicBoostTooltip)
{
    public void ShouldDisplayTooltip(bool show) => Enabled = show;
}
