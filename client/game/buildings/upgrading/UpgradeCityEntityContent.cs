/*
 * Shows costs, requirements and the upgrade button for the next level of a building. UpdateContent
 * does all the work: it looks up the next config, fills both resource lists and asks the provider
 * for a button behaviour. It runs when the base class delivers data and, through Refresh, when
 * resources, phases or the building's state change. A new behaviour is fetched each time, because
 * its choice depends on the situation at that moment.
 */
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Windows;
using Tessary.Client.Game.Buildings.Wonders;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Buildings.Upgrading;

/// <summary>Shows what the next level costs and needs. The button starts the upgrade or says what is missing.</summary>
public class UpgradeCityEntityContent : BaseCityEntityContent
{
    [Wired] private readonly ResourceContainerView requirements = null!, costs = null!;
    [Wired] private readonly ButtonComponent upgradeButton = null!;
    [Wired] private readonly Text buttonDescription = null!;
    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly IResourceInfoDataProvider resourceInfos = null!;
    [Inject] private readonly IUpgradeButtonBehaviourProvider behaviours = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        base.UpdateUIWithData(entity);
        UpdateContent();
    }

    [Inject]
    private void Listen(
        CityEntityUpdatedSignal entityUpdated, ResourcesUpdateSignal resourcesUpdated, PhaseUpdatedSignal phaseUpdated)
    {
        Subscribe(resourcesUpdated, _ => Refresh());
        Subscribe(phaseUpdated, baseName =>
        {
            // Phase updates name a building by its base name, so those of other buildings are
            // skipped.
            if (baseName == CityEntity?.CityEntityConfig.BaseEntityName)
                Refresh();
        });
        Subscribe(entityUpdated, (_, hasStateChanged) =>
        {
            // Updates that leave the state unchanged are ignored. The signal's entity is not
            // compared, so a state change of another building refreshes too.
            if (hasStateChanged)
                Refresh();
        });
    }

    private void Refresh()
    {
        // Signals can arrive before a building is set, while the content is hidden or while its
        // window is closing. Then no update is made.
        if (CityEntity is not null && IsActiveAndEnabled && ParentMediator is { DialogData.IsClosing: false })
            UpdateContent();
    }

    private void UpdateContent()
    {
        var next = configs.GetCityEntityForNextLevel(CityEntity.CityEntityConfig);
        upgradeButton.Node.SetActive(next is not null);
        if (next is null)
        {
            // At the highest level both lists are cleared and the description is hidden, so
            // nothing stays from an earlier level.
            costs.SetResourceInfos(null);
            requirements.SetResourceInfos(null);
            buttonDescription.Node.SetActive(false);
            return;
        }

        costs.SetResourceInfos(resourceInfos.GetResourceInfosWithAvailability(next.UpgradeRequirements.Costs));
        requirements.SetResourceInfos(
            resourceInfos.GetRequirementInfoDifference(CityEntity, new FakeCityEntity(next, CityEntity.Position)));

        var behaviour = behaviours.GetUpgradeButtonBehaviour(CityEntity, next);
        // Set before the button receives the behaviour, so that a click can already close this
        // window.
        behaviour.SetDialogParent(ParentMediator?.DialogData);
        upgradeButton.SetButtonBehaviour(behaviour);
        buttonDescription.Text = behaviour.GetDescriptionText();
        // Also shows the node again after it was hidden for an empty text or a missing next level.
        buttonDescription.Node.SetActive(buttonDescription.Text != "");
    }
}
