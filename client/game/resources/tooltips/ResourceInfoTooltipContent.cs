/*
 * Binds the dialog to its array of infos and passes that array on to the container view.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources.Tooltips;

public sealed class ResourceInfoTooltip() : BaseTooltipWithParam<IResourceInfo[]>(DialogConstants.ResourceInfoTooltip);

public sealed class ResourceInfoTooltipContent : TooltipContentWithParamMediator<IResourceInfo?[]?>
{
    [Wired] private readonly ResourceContainerView infoContainer = null!;

    public override void Init(IResourceInfo?[]? resourceInfos)
    {
        if (resourceInfos is null)
            ErrorTracking.RecordException("InvalidResourceInfos", "Invalid ResourceInfo supplied to Tooltip.");
        // A null array is reported above but still reaches the view, as a null list. Null entries
        // are dropped, so [a, null, b] becomes [a, b].
        infoContainer.SetResourceInfos(resourceInfos?.OfType<IResourceInfo>().ToList());
    }
}
