using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Modes;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>The window of a building. Shows only the tabs whose conditions the building meets.</summary>
public class BaseCityEntityWindowMediator : AbstractWindowMediator
{
    private const float CHANGE_BUILDING_ANIMATION_SECONDS = 0.3f;

    [Inject] private readonly CityDeselectEntityCommand deselect = null!;
    [Inject] private readonly CityEntitySwitchedSignal.Trigger switched = null!;
    [Inject] private readonly CityEntityUpdatedSignal entityUpdated = null!;
    [Inject] private readonly ICityMapCameraController camera = null!;
    [Inject] private readonly ICityEntitiesModelDataProvider entities = null!;
    [Inject] private readonly ICityActionStateDataProvider actionState = null!;
    private bool canDisplayArrows;
    private int levelInTitle;

    /// <summary>The building that the window shows. The window's arrows switch to another building.</summary>
    public ICityEntity CurrentCityEntity { get; private set; } = null!;

    private IEnumerable<ICityEntity> BuildingsSwitchOrder =>
        entities.GetBuildingsOfSameType(CurrentCityEntity.CityEntityConfig).Order(new CityEntityXyPositionSorter());

    public override void Init(OpenedDialogData dialogData)
    {
        CurrentCityEntity = (dialogData.DialogParams as ICityEntity)!;
        base.Init(dialogData);
        if (CurrentCityEntity is null)
        {
            Close();
            ErrorTracking.RecordException(
                "CityEntityNotConfigured", $"Dialog: {dialogData.Dialog} Content: {dialogData.ContentToShow}");
            return;
        }

        SetWindowTitleByEntity();
        Subscribe(entityUpdated, OnCityEntityUpdated);
        canDisplayArrows = ShouldShowLeftRightArrows()
            && CurrentCityEntity.CityEntityConfig.Production.HasPolicy(ProductionPolicy.MANUAL);
        UpdateArrowVisibility();
    }

    public override void Close()
    {
        // Deselects the building only in the default mode, because the other modes still need the selected building.
        if (actionState.CurrentState == CityActionState.DEFAULT)
            deselect.Execute();
        base.Close();
    }

    protected override void SetupContentData(int index, AbstractContent content)
    {
        if (CurrentCityEntity is not null)
            content.SetData(CurrentCityEntity);
    }

    protected override void UpdateArrowVisibility()
    {
        DialogStyle.ShowLeftRightArrows(canDisplayArrows);
        DialogStyle.SetLeftRightArrowInteractableState(ShouldShowLeftRightArrows());
    }

    protected override bool ShouldShowLeftRightArrows() =>
        CurrentCityEntity is { Type.CanSwitchBetweenBuildings: true }
        && entities.IsAtLeastOneOtherIdleCityEntityLeft(CurrentCityEntity, BuildingsSwitchOrder);

    protected override void OnLeftArrowClicked() => ChangeSelectedEntity(-1);

    protected override void OnRightArrowClicked() => ChangeSelectedEntity(1);

    protected override void InitTabButtons()
    {
        base.InitTabButtons();
        UpdateTabsAvailability();
    }

    protected override bool IsTabConditionMet(Tab tab) =>
        CurrentCityEntity is not null && CommonTabDataProvider.GetTabData<IRuleCondition>(tab.Condition) is { } rule
            ? rule.IsValid(CurrentCityEntity.State, CityActionState.DEFAULT, CurrentCityEntity) && IsTabFeatureEnabled(tab)
            : base.IsTabConditionMet(tab);

    private void SetWindowTitleByEntity()
    {
        var name = CurrentCityEntity.CityEntityConfig.Name;
        levelInTitle = CurrentCityEntity.ActiveLevel();
        if (CurrentCityEntity.Type.CanSwitchBetweenBuildings)
            SetWindowTitle(name, levelInTitle.ToString());
        else
            SetWindowTitle(name);
    }

    private void UpdateTabsAvailability()
    {
        foreach (var (index, tab) in DialogComponent.Tabs.Index())
        {
            if (GetTabObject(index) is not { } button)
                continue;
            tab.IsActive = IsTabConditionMet(tab);
            if (tab.IsActive)
                ActivateTab(tab, button, index);
            else
                button.SetActive(false);
        }
    }

    private bool IsCurrentTabConditionMet() => CurrentTabIndex is { } index && DialogComponent.Tabs[index].IsActive;

    private void ChangeSelectedEntity(int step)
    {
        var candidates = entities.GetIdleAndConnectedEntities(BuildingsSwitchOrder);
        if (candidates.Count > 0)
        {
            var index = candidates.IndexOf(CurrentCityEntity) + step;
            CurrentCityEntity = candidates[(index % candidates.Count + candidates.Count) % candidates.Count];
            UpdateWindowContentsWithNewEntity();
        }

        UpdateArrowVisibility();
    }

    private void UpdateWindowContentsWithNewEntity()
    {
        SetWindowTitleByEntity();
        switched.Fire(CurrentCityEntity);
        CurrentContent?.SetData(CurrentCityEntity);
        UpdateTabsAvailability();

        // A tab that is still fading in was chosen for the previous building, and may not fit this one.
        if (!IsCurrentTabConditionMet() || DialogStyle.IsTabFadeActive)
            SwitchToFirstAvailableTab(shouldAnimate: true);
        camera.PanToAnimated(CurrentCityEntity.Position, CHANGE_BUILDING_ANIMATION_SECONDS);
    }

    private void OnCityEntityUpdated(ICityEntity entity, bool hasStateChanged)
    {
        if (!hasStateChanged || entity != CurrentCityEntity || DialogData.IsClosing)
            return;

        if (levelInTitle != entity.ActiveLevel())
            SetWindowTitleByEntity();
        UpdateTabsAvailability();
        if (!Array.Exists(DialogComponent.Tabs, tab => tab.IsActive))
        {
            Close();
            return;
        }

        // The building's state has changed, so a tab that is still fading in may no longer be the right one.
        if (!IsCurrentTabConditionMet() || DialogStyle.IsTabFadeActive)
            SwitchToFirstAvailableTab();
        UpdateArrowVisibility();
    }
}
