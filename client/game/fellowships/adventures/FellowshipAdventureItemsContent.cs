/*
 * Fills a tooltip once, in Init: the current amounts of the ADVENTURER_ITEMS set are read, turned
 * into display infos by the factory and handed to the container. Nothing here listens for changes,
 * so later amounts need a new Init.
 */
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Fellowships.Adventures;

/// <summary>Lists the player's items for the fellowship adventure, with their amounts.</summary>
public sealed class FellowshipAdventureItemsContent : TooltipContentMediator
{
    [Wired] private readonly ResourceContainerView infoContainer = null!;

    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly IResourceInfoFactory infos = null!;

    public override void Init() => infoContainer.SetResourceInfos(
        infos.CreateResourceInfoListForResources(resources.GetCurrentResources(ResourceSetId.ADVENTURER_ITEMS)));
}
