/*
 * Ties the chest tooltip's dialog to the parameter type its content expects.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentChestRewardsTooltip()
    : BaseTooltipWithParam<TournamentCheckPointTooltipParameter>(DialogConstants.TournamentChestTooltip);
