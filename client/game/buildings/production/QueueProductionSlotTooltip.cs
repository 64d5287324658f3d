using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>For the academy, name the dialog "MagicAcademyQueueProductionSlotTooltip".</summary>
public sealed class QueueProductionSlotTooltip()
    : BaseTooltipWithParam<QueueProductionSlotTooltipParameter>(DialogConstants.QueueProductionSlotTooltip);
