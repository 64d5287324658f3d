/*
 * Shows a single resource: the tooltip binds the dialog to a Resource, and the mediator hands it
 * to the slot view.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ResourceTooltip() : BaseTooltipWithParam<Resource>(DialogConstants.ResourceTooltip);

public sealed class ResourceTooltipMediator : TooltipContentWithParamMediator<Resource>
{
    [Wired] private readonly ResourceTooltipSlotView slotView = null!;

    public override void Init(Resource resource) => slotView.Setup(resource);
}
