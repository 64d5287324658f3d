/*
 * Fills a tooltip with the name and description that the resource configuration holds for the
 * special package passed to Init. Without a configuration for that resource type, both texts stay
 * as they were.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Events.Shuffle;

public sealed class ShuffleEventSpecialPackageTooltipMediator : TooltipContentWithParamMediator<ShuffleEventSpecialPackageType>
{
    [Wired] private readonly Text headline = null!, description = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;

    public override void Init(ShuffleEventSpecialPackageType param)
    {
        if (resources.GetResourceConfiguration(param.ResourceType) is { } package)
        {
            headline.Text = package.Name;
            description.Text = package.Description;
        }
    }
}
