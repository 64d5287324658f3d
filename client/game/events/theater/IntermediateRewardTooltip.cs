using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>Tells of a reward on the way to the prizes, and how much is still to be gathered for it.</summary>
public sealed class IntermediateRewardTooltip()
    : BaseTooltipWithParam<IIntermediateReward>(DialogConstants.TheaterIntermediateRewardTooltip);
