/*
 * Shows one selectable reward of a kit, with an info button if the reward is an evolving building.
 * Setup fills the row and remembers that building's config, which OnInfoBtnPressed later uses to
 * open the stage overview.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Buildings.Evolving;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Views;

namespace Tessary.Client.Game.Rewards.Kits;

public sealed class RewardSelectionKitOpenRewardView : Component
{
    [Wired] private readonly RewardView rewardView = null!;
    [Wired] private readonly Toggle toggle = null!;
    [Wired] private readonly Node highlight = null!, infoButton = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly IEvolvingBuildingsDataProvider evolvingBuildings = null!;

    private ICityEntityConfig? evolvingBuilding;

    /// <summary>
    /// Call this once per instance, because each call adds another ValueChanged handler.
    /// </summary>
    public void Setup(
        IRewardInfo rewardInfo, IReward reward, ToggleGroup toggleGroup, int index, Action<int, bool> toggleEnabledCallback)
    {
        rewardView.SetReward(rewardInfo);
        rewardView.SetTooltip(reward);
        // The toggle is hidden at first. `SetTooltip` shows the toggle only if the reward has a tooltip.
        toggle.Node.SetActive(true);
        toggle.Group = toggleGroup;
        toggle.ValueChanged += isOn =>
        {
            toggleEnabledCallback(index, isOn);
            highlight.SetActive(isOn);
        };
        // The handler runs only on later changes, so the initial highlight is read from the
        // toggle.
        highlight.SetActive(toggle.IsOn);
        // Another kind of reward, a missing config or a building that does not evolve gives null,
        // which hides the info button.
        evolvingBuilding =
            reward is ReceiveBuildingReward { BuildingConfig: { } config } && evolvingBuildings.IsEvolvingBuilding(config)
                ? config
                : null;
        infoButton.SetActive(evolvingBuilding is not null);
    }

    [Callable]
    public void OnInfoBtnPressed()
    {
        if (evolvingBuilding is not null)
        {
            // The dialog is given a city entity, but a reward has only a config, so one is built
            // without a position on the grid.
            openDialog.Execute(
                DialogConstants.EvolvingStageOverview, new FakeCityEntity(evolvingBuilding, GridPosition.UnsetPosition));
        }
    }
}
