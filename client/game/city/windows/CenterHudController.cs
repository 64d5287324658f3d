/*
 * Reacts to two signals of the city. A selected entity opens the window that
 * `CityEntityTypeToDialogMapping` holds for its type, provided that the entity and the current
 * mode allow it. Entering the spell mode loads the spell counter into the HUD.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Production;
using Tessary.Client.Game.Model.Features;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.City.Windows;

/// <summary>Opens the window of the building that the player selects.</summary>
public sealed class CenterHudController(
    ICityActionStateDataProvider actionState,
    IFeatureModelDataProvider features,
    IResourceModelDataProvider resources,
    IProductionDataProvider production,
    CityEntityTypeToDialogMapping windows,
    OpenDialogCommand openDialog,
    CityEntitySelectedSignal entitySelected,
    CityModeUpdatedSignal modeUpdated) : QuorController
{
    private const string SPELL_COUNTER_TEMPLATE_NAME = "SpellCounter";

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
        // The window is looked up last, and a type without one opens nothing.
        if (!IsAncientWonderAndFeatureIsLocked(entity) && ShouldOpenBuildingDialog(entity)
            && windows.GetDialogForCityEntityType(entity.Type) is { } window)
            openDialog.Execute(window, entity);
    }

    /// <summary>
    /// Other types are never held back here, whatever features are locked.
    /// </summary>
    private bool IsAncientWonderAndFeatureIsLocked(ICityEntity entity) =>
        entity.Type == CityEntityType.ANCIENT_WONDER && !features.IsFeatureUnlocked(FeatureId.ANCIENT_WONDERS);

    private bool ShouldOpenBuildingDialog(ICityEntity entity)
    {
        // Outside the default mode, a selection opens no window.
        if (!entity.IsSelectable() || !entity.IsConnected || actionState.CurrentState != CityActionState.DEFAULT)
            return false;
        // With nothing to collect, the tap is free to open the window. The two states named here
        // need the further check below.
        if (entity.State != CityEntityState.PRODUCTION_FINISHED && entity.State != CityEntityState.PRODUCING_COLLECTABLE)
            return true;

        // The tap collects instead, unless a part of a mixed yield cannot be stored.
        return production.IsProducingMixedResources(entity.CityEntityConfig)
            && entity.CollectibleResources().Exists(resource => resources.IsCapReached(resource.Type));
    }
}
