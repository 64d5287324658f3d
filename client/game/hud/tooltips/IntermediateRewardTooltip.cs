using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Events.Theater;

namespace Tessary.Client.Game.Hud.Tooltips;

/// <summary>Tells of a reward on the way to the prizes, and how much is still to be gathered for it.</summary>
public sealed class IntermediateRewardTooltip()
    : BaseTooltipWithParam<IIntermediateReward>(DialogConstants.TheaterIntermediateRewardTooltip);
