using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Production;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>
/// Opens the window of the building that the player selects. For some buildings, such as expiring ones, shows buttons instead.
/// </summary>
public sealed class CenterHudController(
    ICityActionStateDataProvider actionState,
    IFeatureModelDataProvider features,
    IResourceModelDataProvider resources,
    IProductionDataProvider production,
    ICityEntityProductionDataProvider collecting,
    IDialogModelDataProvider dialogs,
    CityEntityTypeToDialogMapping windows,
    OpenDialogCommand openDialog,
    CityEntitySelectedSignal entitySelected,
    CityModeUpdatedSignal modeUpdated) : QuorController
{
    private const string SPELL_COUNTER_TEMPLATE_NAME = "SpellCounter", BUILDING_BUTTONS_SCENE_PREFIX = "building_buttons_",
        WISHING_WELL_BUILDING_PREFIX = "A_Evt_Wishing_Well", WISHING_WELL_BUTTON_SCENE_POSTFIX = "wishing_well";

    protected override void SubscribeToBus()
    {
        Subscribe(entitySelected, OnCityEntitySelected);
        Subscribe(modeUpdated, OnCityModeUpdated);
    }

    private static void OnCityModeUpdated(CityActionState mode)
    {
        if (mode == CityActionState.SPELL)
            DialogHelper.LoadCenterHudElement(SPELL_COUNTER_TEMPLATE_NAME);
    }

    private void OnCityEntitySelected(ICityEntity entity)
    {
        if (IsAncientWonderAndFeatureIsLocked(entity))
            return;
        if (!windows.HasMapping(entity))
            ShowBuildingButton(entity);
        else if (ShouldOpenBuildingDialog(entity) && windows.GetDialogForCityEntity(entity) is { } window)
            openDialog.Execute(window, entity);
    }

    private void ShowBuildingButton(ICityEntity entity)
    {
        if (actionState.CurrentState != CityActionState.DEFAULT || !entity.IsSelectable() || dialogs.HasOpenDialogs)
            return;
        var isWell = entity.Type == CityEntityType.EXPIRING
            && entity.CityEntityConfig.BaseEntityName.Contains(WISHING_WELL_BUILDING_PREFIX);
        if ((isWell ? WISHING_WELL_BUTTON_SCENE_POSTFIX : entity.Type.GetEntityTypeString()) is { Length: > 0 } name)
            DialogHelper.LoadBuildingButtons(BUILDING_BUTTONS_SCENE_PREFIX + name);
    }

    private bool IsAncientWonderAndFeatureIsLocked(ICityEntity entity) =>
        entity.Type == CityEntityType.ANCIENT_WONDER && !features.IsFeatureUnlocked(FeatureId.ANCIENT_WONDERS);

    private bool ShouldOpenBuildingDialog(ICityEntity entity)
    {
        if (!entity.IsSelectable() || !entity.IsConnected || actionState.CurrentState != CityActionState.DEFAULT)
            return false;
        if (entity.State != CityEntityState.PRODUCTION_FINISHED && entity.State != CityEntityState.PRODUCING_COLLECTABLE)
            return true;

        // A tap on a finished production collects the products. The window opens only if the storage is full.
        return collecting.IsCapReached(entity)
            || (production.IsProducingMixedResources(entity.CityEntityConfig)
                && entity.CollectibleResources().Exists(resource => resources.IsCapReached(resource.Type)));
    }
}
