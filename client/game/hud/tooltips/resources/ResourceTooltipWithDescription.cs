/*
 * Binds its dialog to a resource and an extra description, wrapped in one record because a tooltip
 * takes a single parameter.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Hud.Tooltips.Resources;

public class ResourceTooltipWithDescription()
    : BaseTooltipWithParam<ResourceTooltipWithDescription.Parameter>(DialogConstants.ResourceTooltipWithExtraDescription)
{
    public sealed record Parameter(Resource Resource, string ExtraDescription);
}
