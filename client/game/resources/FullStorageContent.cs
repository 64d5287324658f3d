/*
 * Shows the goods waiting in a building and discards them when the player clicks. UpdateUIWithData
 * keeps the entity, which the click handler later passes to the command.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Resources;

/// <summary>Lets the player throw away finished goods for which the storage has no room.</summary>
public sealed class FullStorageContent : AbstractContent<ICityEntity>
{
    [Wired] private readonly ResourceContainerView resourceContainerView = null!;

    private CityProductionDiscardProductionCommand discardProduction = null!;
    private IResourceInfoDataProvider infos = null!;
    private ICityEntity cityEntity = null!;

    protected override void UpdateUIWithData(ICityEntity data)
    {
        cityEntity = data;
        resourceContainerView.SetResourceInfos(infos.GetResourceInfos(data.QueueCollectableResources));
    }

    /// <summary>
    /// Has to run before UpdateUIWithData, which already needs infos.
    /// </summary>
    [Inject]
    private void Initialize(CityProductionDiscardProductionCommand discard, IResourceInfoDataProvider resourceInfos)
    {
        discardProduction = discard;
        infos = resourceInfos;
    }

    [Callable]
    private void OnDiscardProductionClicked()
    {
        // Acts on the entity shown last, so data must have been set before a click. The dialog
        // closes right after the command is started.
        discardProduction.Execute(cityEntity);
        Close();
    }
}
