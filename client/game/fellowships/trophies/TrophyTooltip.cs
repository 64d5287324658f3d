/*
 * Pairs the trophy tooltip's dialog with its parameters, a trophy and its type, from which
 * TrophyTooltipMediator fills the texts and picks the icon.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Fellowships.Trophies;

public sealed record TrophyTooltipParams(ITrophyConfig TrophyConfig, TrophyType TrophyType);

public sealed class TrophyTooltip() : BaseTooltipWithParam<TrophyTooltipParams>(DialogConstants.TrophyTooltip);
