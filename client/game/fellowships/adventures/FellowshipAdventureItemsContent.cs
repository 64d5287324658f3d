using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>The adventurer's items that the player holds, however many kinds there are.</summary>
public sealed class FellowshipAdventureItemsContent : TooltipContentMediator
{
    [Wired] private readonly ResourceContainerView infoContainer = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    public override void Init() => infoContainer.SetResourceInfos(
        infos.CreateResourceInfoListForResources(resources.GetCurrentResources(ResourceSetId.ADVENTURER_ITEMS)));
}
