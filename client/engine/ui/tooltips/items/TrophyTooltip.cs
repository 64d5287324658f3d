/*
 * Shows a tooltip for a trophy. The config and the type travel in one record because the base
 * class takes one parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Fellowships.Trophies;

namespace Tessary.Client.Engine.Ui.Tooltips.Items;

public sealed record TrophyTooltipParams(ITrophyConfig TrophyConfig, TrophyType TrophyType);

public sealed class TrophyTooltip() : BaseTooltipWithParam<TrophyTooltipParams>(DialogConstants.TrophyTooltip);
