/*
 * Sends the tournament's requests to the server and passes the answers to the manipulator, which
 * stores them and fires signals. The request methods return nothing: a result arrives later as a
 * bus message, which the handlers from SubscribeToBus pick up. The instant upgrade also changes
 * the province locally right after sending. Initialize narrows the general dialog and seasonal
 * event signals down to those about tournaments.
 */
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class TournamentController(
    ITournamentModelGetter model, ITournamentManipulator manipulator, IWorldMapDataProvider worldMap,
    IPremiumCostsCalculator premiumCosts,
    UpdateProvinceCommand updateProvince, WorldMapFetchAreasCommand fetchAreas,
    TournamentInstantUpgradeSignal.Trigger instantlyUpgraded, TournamentEventStartedSignal.Trigger eventStarted,
    TournamentEventEndedSignal.Trigger eventEnded) : QuorController
{
    public void RequestTournamentOverview() => MessageBus.SendBackendMessage(new RequestTournamentServiceGetTournamentOverview());

    public void RequestProvincesOverview() => MessageBus.SendBackendMessage(new RequestTournamentServiceGetProvincesOverview());

    public void RequestUpdatePointsArchive() => MessageBus.SendBackendMessage(new RequestTournamentServiceGetPointsArchive());

    /// <summary>Pays diamonds to open a province immediately, and shows it as open before the server answers.</summary>
    public void RequestInstantUpgrade(ITournamentProvince province)
    {
        var (column, row) = province.CellPosition;
        // The price depends on the time left, so it must be worked out before RemainingTime is set
        // to 0 below.
        MessageBus.SendBackendMessage(new RequestTournamentServiceInstantUpgrade(
            r: column, q: row, premiumCosts.GetInstantFinishScoutingCosts(province.RemainingTime.GetRemainingWholeSeconds())));
        province.NumberOfCompletedEncounters = 0;
        province.RemainingTime = RemainingTime.CreateRemainingTimeFor(0);
        // Runs last, so that the command gets the province with its new values.
        updateProvince.Execute(province);
    }

    public void FetchTournamentProvinceAreas()
    {
        // Without a loaded overview there is nothing to fetch. Several provinces can lie in one
        // area, so duplicates are dropped: provinces in areas 4, 4 and 7 lead to a request for 4
        // and 7.
        if (model.GetProvincesOverview() is { } overview)
            fetchAreas.Execute(
                [.. overview.ProvincesProgresses.Select(each => worldMap.GetWorldAreaForProvince(each.Coordinate).Id)
                    .Distinct()]);
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseTournamentServiceUpdateTournamentPoints>(
            response => manipulator.UpdateTournamentPoints(response.ResponseData));
        Subscribe<ResponseTournamentServiceGetProvincesOverview>(
            response => manipulator.UpdateTournamentProvincesOverview(response.ResponseData));
        Subscribe<ResponseTournamentServiceGetTournamentOverview>(
            response => manipulator.UpdateTournamentOverview(response.ResponseData));
        // The answer's content is ignored, since RequestInstantUpgrade has already updated the
        // province.
        Subscribe<ResponseTournamentServiceInstantUpgrade>(_ => instantlyUpgraded.Fire());
        Subscribe<ResponseTournamentServiceGetPointsArchive>(
            response => manipulator.UpdateTournamentArchivePoints(response.ResponseData));
        // The answer holds a complete overview, so it takes the same path as the overview request
        // and refreshes contributors, rewards, spent archive points and the total together.
        Subscribe<ResponseTournamentServiceUnlockChestByArchive>(
            response => manipulator.UpdateTournamentOverview(response.ResponseData));
    }

    [Inject]
    private void Initialize(
        DialogOpenedSignal dialogOpened, SeasonalEventStartedSignal started, SeasonalEventFinishedSignal finished)
    {
        // Listens for the dialog itself, so the flag is set no matter which code opened it.
        Subscribe(dialogOpened, window =>
        {
            if (window.Dialog == DialogConstants.TournamentEnd)
                manipulator.DidShowTournamentEndDialog = true;
        });
        Subscribe(started, seasonalEvent =>
        {
            // The signal covers other types of seasonal event too, which must not count as the
            // start of a tournament.
            if (seasonalEvent.Type == SeasonalEventType.TOURNAMENT)
                eventStarted.Fire();
        });
        Subscribe(finished, seasonalEvent =>
        {
            if (seasonalEvent.Type == SeasonalEventType.TOURNAMENT)
                eventEnded.Fire();
        });
    }
}
