/*
 * Connects the scouting model with the ScoutingView and answers clicks on provinces. Signals about
 * scouting, resources and the map lead to a redraw from the model's current state, and the state
 * updater's timer only moves the running marker's time. A click opens a dialog chosen by the
 * player's money, the province's lock and whether a scout is already out.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.WorldMap.Provinces;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class ScoutingViewController : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ScoutingView view = null!;

    [Inject] private readonly IWorldMapScoutingModelGetters scouting = null!;
    [Inject] private readonly IResourceModelDataProvider resources = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly ScoutingStateUpdater stateUpdater = null!;

    protected override void OnStart()
    {
        DrawScoutableProvinces();
        UpdateCurrentScoutView();
    }

    protected override void OnDestroy()
    {
        // The updater would otherwise keep calling this object after its end. The null check
        // covers an object that is destroyed before its injection.
        stateUpdater?.OnTimerUpdate -= OnTimerUpdate;
        base.OnDestroy();
    }

    [Inject]
    private void Initialize(
        WorldMapScoutingModelUpdateSignal provincesUpdated, WorldMapCurrentScoutUpdateSignal scoutUpdated,
        ProvinceClickedSignal provinceClicked, ResourcesUpdateSignal resourcesUpdated, WorldMapInitializedSignal initialized)
    {
        stateUpdater.OnTimerUpdate += OnTimerUpdate;
        // The drawing in OnStart may come before the player's own city is known, and then yields
        // no markers.
        Subscribe(initialized, DrawScoutableProvinces);
        Subscribe(provincesUpdated, _ => DrawScoutableProvinces());
        // Each marker shows whether the player can pay, so a change of resources must redraw them.
        Subscribe(resourcesUpdated, _ => DrawScoutableProvinces());
        Subscribe(scoutUpdated, _ => UpdateCurrentScoutView());
        Subscribe(provinceClicked, OnProvinceClicked);
    }

    private void DrawScoutableProvinces() => view.UpdateScoutableProvinces(scouting.ScoutableProvinceList);

    private void UpdateCurrentScoutView()
    {
        if (scouting.ScoutData is { } scout)
            view.ShowActiveScouting(scout);
        else
            view.ResetActiveScouting();
    }

    private void OnTimerUpdate(int seconds)
    {
        if (IsActiveAndEnabled && scouting.IsScouting)
            view.UpdateScoutingTime(seconds);
    }

    private void OnProvinceClicked(IWorldMapProvince province)
    {
        // Money is tested before the lock: with 499 against costs of 500 no offer or lock message
        // opens, with 500 one does.
        if (scouting.GetProvinceAt(province.CellPosition) is { } scoutable
            && resources.GetResourceByType(ResourceType.MONEY) >= scoutable.Costs)
            OfferScouting(scoutable);
        // Without a scout the left side is null and equals no cell.
        if (scouting.ScoutData?.CellPosition == province.CellPosition)
            openDialog.Execute(DialogConstants.WorldMapScoutingProgress);
    }

    private void OfferScouting(IScoutableProvince province)
    {
        // Locks are handled before the running scout, so a locked province explains its lock even
        // while another is being scouted.
        switch (province.State)
        {
            case ScoutableProvinceState.LOCKED_COMPLETE_MORE_QUESTS:
                openDialog.Execute(DialogConstants.ScoutingQuestLockedPopup);
                break;
            case ScoutableProvinceState.LOCKED_COMPLETE_BORDERING_PROVINCES:
                openDialog.Execute(DialogConstants.ScoutingLockedPopup);
                break;
            default:
                // The dialog for a second scouting receives the running scout, not the province
                // that was clicked.
                if (scouting.ScoutData is { } scout)
                    openDialog.Execute(DialogConstants.WorldMapScoutAnother, scout);
                else
                    openDialog.Execute(DialogConstants.WorldMapStartScouting, province);
                break;
        }
    }
}
