/*
 * Binds a dialog to a resource and an extra text, and stays open to subclasses that set this
 * parameter themselves.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;

namespace Tessary.Client.Game.Resources.Tooltips;

public class ResourceTooltipWithDescription()
    : BaseTooltipWithParam<ResourceTooltipWithDescription.Parameter>(DialogConstants.ResourceTooltipWithExtraDescription)
{
    public sealed record Parameter(Resource Resource, string ExtraDescription);
}
