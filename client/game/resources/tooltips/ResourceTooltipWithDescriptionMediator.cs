/*
 * Shows a resource together with a text. The tooltip defines the parameter that holds both, and
 * the mediator splits it between the slot view and the description.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

public class ResourceTooltipWithDescription()
    : BaseTooltipWithParam<ResourceTooltipWithDescription.Parameter>(DialogConstants.ResourceTooltipWithExtraDescription)
{
    public sealed record Parameter(Resource Resource, string ExtraDescription);
}

public sealed class ResourceTooltipWithDescriptionMediator
    : TooltipContentWithParamMediator<ResourceTooltipWithDescription.Parameter>
{
    [Wired] private readonly ResourceTooltipSlotView slotView = null!;
    [Wired] private readonly Text description = null!;

    public override void Init(ResourceTooltipWithDescription.Parameter parameter)
    {
        slotView.Setup(parameter.Resource);
        // The slot view takes only the resource, so the text is written here, unchanged.
        description.Text = parameter.ExtraDescription;
    }
}
