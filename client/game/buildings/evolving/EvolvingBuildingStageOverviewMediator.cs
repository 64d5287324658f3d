/*
 * Shows the stages of one building as a scrolling list of cards and lets the player evolve it from
 * there. UpdateUIWithData stores the entity, builds one entry per stage and scrolls to the current
 * stage. A click on a card's button asks for confirmation, then runs the evolve command and starts
 * the card's animation. When the card reports the end of the animation, the entries are rebuilt
 * from the stored entity. Scrolling and evolving both read that entity, so it must be stored
 * first.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Engine.Ui.Scrolling;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Buildings.Evolving;

public sealed class EvolvingBuildingStageScrollViewAdapter(
    Template template, List<EvolvingBuildingStageViewData> data, Container container)
    : AbstractTemplateBasedViewAdapter<EvolvingBuildingStageViewData, EvolvingBuildingStageView>(template, data)
{
    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(EvolvingBuildingStageView view, EvolvingBuildingStageViewData data) => view.Setup(data);
}

/// <summary>Lists all stages of an evolving building. A building that stands in the city can also be evolved here.</summary>
public sealed class EvolvingBuildingStageOverviewMediator : AbstractContent<ICityEntity>
{
    [Wired] private readonly RecyclerScrollview scrollview = null!;
    [Wired] private readonly Template stageItemTemplate = null!;
    [Wired] private readonly ScrollViewAnimator scrollViewAnimator = null!;

    /// <summary>The distance by which the list scrolls from one stage to the next.</summary>
    [Wired] private readonly float stageWidth;

    [Inject] private readonly IEvolvingBuildingsDataProvider evolving = null!;
    [Inject] private readonly EvolveBuildingCommand evolve = null!;
    [Inject] private readonly IInventoryDataProvider inventory = null!;
    [Inject] private readonly IItemConfigDataProvider items = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    private EvolvingBuildingStageScrollViewAdapter? listAdapter;
    private ICityEntity cachedCityEntity = null!;

    protected override void UpdateUIWithData(ICityEntity entity)
    {
        // Without a configuration there are no stages to list, so the error is recorded and the
        // dialog closes before the list or the stored entity is touched.
        if (!evolving.IsEvolvingBuilding(entity.CityEntityConfig))
        {
            ErrorTracking.RecordException(
                "StageOverviewForNonEvolvingBuilding", $"Opened stage overview for {entity.CityEntityConfig.Id}");
            Close();
            return;
        }

        UpdateCityEntity(entity);
        ScrollToCurrentStage(isAnimated: false);
    }

    private void UpdateCityEntity(ICityEntity entity)
    {
        cachedCityEntity = entity;
        var data = GetStageViewData(entity);
        // The adapter is attached to the scroll view once; later updates hand it new data.
        if (listAdapter is not null)
            listAdapter.UpdateData(data);
        else
            scrollview.SetAdapter(listAdapter = new EvolvingBuildingStageScrollViewAdapter(stageItemTemplate, data, Container));
    }

    private List<EvolvingBuildingStageViewData> GetStageViewData(ICityEntity entity)
    {
        var config = entity.CityEntityConfig;
        // Read before the loop, which moves `config` on to later stages.
        var reached = config.EvolveStage;
        var cost = evolving.GetConfiguration(config.BaseEntityName)?.Costs.FirstOrDefault();
        var item = cost is null ? null : items.GetItemConfig(cost.Type.GetName());
        var hasItem = item is not null && inventory.GetInstantItemAmount(item) > 0;
        List<EvolvingBuildingStageViewData> stages = [];
        // Asks for stage 1, 2, 3 and so on until one is missing. A gap ends the list: with stages
        // 1, 2 and 4 there are two entries.
        while (evolving.GetCityEntityAtEvolveStage(config, stages.Count + 1) is { } next)
        {
            config = next;
            stages.Add(new(this._("MOBILE_174|Stage %d", stages.Count + 1), next, reached, item)
            {
                IsEvolveItemAvailable = hasItem,
                ShouldShowButton = entity is not FakeCityEntity,
                EvolveButtonClicked = OnEvolveBuildingButtonClicked,
                EvolveAnimationFinished = OnEvolveAnimationFinished,
            });
        }

        return stages;
    }

    private void ScrollToCurrentStage(bool isAnimated)
    {
        if (evolving.IsEvolvingBuildingAtMaxStage(cachedCityEntity.CityEntityConfig))
            return;
        if (isAnimated)
        {
            scrollViewAnimator.AnimateScroll(stageWidth, 0, 1);
            return;
        }

        // List positions count from 0 and stages from 1, so stage 3 is at position 2. A stage of 0
        // or lower is recorded and shown at position 0.
        var index = cachedCityEntity.CityEntityConfig.EvolveStage - 1;
        if (index < 0)
            ErrorTracking.RecordException("EvolveStageTooLow", "The evolveStage is 0 or lower but it should be 1 or higher");
        scrollview.SetPosition(Math.Max(index, 0));
    }

    /// <summary>
    /// Nothing is evolved unless the player confirms. The stored entity is read at that moment, not
    /// at the click.
    /// </summary>
    private void OnEvolveBuildingButtonClicked(EvolvingBuildingStageView view) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        ConfirmationPopupParam.Create(
            this._("EVOLUTION|Evolving a building"),
            this._("EVOLUTION|If you evolve this building the current production will be cancelled. "
                + "Do you really want to evolve this building?"))
            .SetOnConfirm(this._("Ok"), () =>
            {
                evolve.Execute(cachedCityEntity);
                view.PlayEvolveItemUsedAnimation();
                view.DisableButtonDuringEvolving();
            }));

    /// <summary>
    /// Reads the same entity again, so the cards show the new stage only if its CityEntityConfig
    /// has changed by now.
    /// </summary>
    private void OnEvolveAnimationFinished()
    {
        UpdateCityEntity(cachedCityEntity);
        ScrollToCurrentStage(isAnimated: true);
    }
}
