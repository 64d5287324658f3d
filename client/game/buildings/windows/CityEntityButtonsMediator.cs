using Tessary.Client.Engine.Ui;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Conditions;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Research.Features;

namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>
/// The buttons that appear instead of a window when the player selects certain buildings, such as expiring ones.
/// </summary>
public sealed class CityEntityButtonsMediator : AbstractHUDElement
{
    [Wired] private readonly List<BuildingButtonComponent> buttons = null!;
    [Wired] private readonly DesaturateShaderGroup desaturateShaderGroup = null!;

    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly ICityActionStateDataProvider actionState = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private ICityEntity? currentEntity;
    private bool isLoggingOut;

    public override int ZOrdering => 3500;

    public void SetEntity(ICityEntity entity)
    {
        currentEntity = entity;
        UpdateButtons();
        Show();
    }

    protected override void OnCityModeChanged(CityActionState cityActionState)
    {
        if (cityActionState != CityActionState.DEFAULT)
            Node.Destroy();
    }

    protected override void OnWindowOpened(OpenedDialogData openedDialogData) => Hide();

    protected override void OnAllWindowsClosed()
    {
        if (!isLoggingOut)
            Show();
    }

    [Inject]
    private void Listen(
        CityEntitySelectedSignal selected, CityEntityDeselectedSignal deselected, CityEntityUpdatedSignal updated,
        EffectsModelUpdatedSignal effectsUpdated, LogoutSignal logout)
    {
        foreach (var button in buttons)
            button.Button.Clicked += () => Open(button);
        Subscribe(selected, SetEntity);
        Subscribe(deselected, _ => Node.Destroy());
        Subscribe(updated, (entity, _) =>
        {
            if (entity == currentEntity)
                UpdateButtons();
        });
        Subscribe(effectsUpdated, UpdateButtons);
        Subscribe(logout, () => isLoggingOut = true);
        if (actionState.SelectedEntity is { } entity)
            SetEntity(entity);
    }

    private void Open(BuildingButtonComponent button)
    {
        if (currentEntity is not { IsInteractionDisabled: false } entity
            || DialogConstants.GetDialogByReflection<Dialog<ICityEntity>>(button.Window) is not { } window)
            return;
        openDialog.Execute(window, entity, DialogHelper.FindContent(button.TabContent));
    }

    private void UpdateButtons()
    {
        if (currentEntity is not { } entity)
            return;
        foreach (var button in buttons)
        {
            var condition = CommonTabDataProvider.GetTabData<IRuleCondition>(button.Condition);
            button.Button.Interactable = !entity.IsInteractionDisabled;
            button.Node.SetActive(
                condition?.IsValid(entity.State, actionState.CurrentState, entity) != false
                && (button.FeatureFlag == ""
                    || features.IsFeatureFlagEnabled(FeatureFlag.GetFeatureFlagForString(button.FeatureFlag))));
        }

        desaturateShaderGroup.Desaturate(entity.IsInteractionDisabled);
    }
}
