/*
 * Passes the tooltip's Resource on to a single slot view, which does the drawing.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

public sealed class ResourceTooltipMediator : TooltipContentWithParamMediator<Resource>
{
    [Wired] private readonly ResourceTooltipSlotView slotView = null!;

    public override void Init(Resource resource) => slotView.Setup(resource);
}
