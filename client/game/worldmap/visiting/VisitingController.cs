/*
 * Takes a visit from the choice of a player to a stored city. If all static assets are there,
 * VisitPlayer opens the Visiting state at once, and that state requests the city through
 * LoadOtherPlayerCityData. Otherwise the city is loaded first, and its entities decide between
 * opening the state and offering a download. Both ways share Load, whose answer SetVisitedCity
 * turns into the street and city models. ResetVisitedCity empties these again.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Tracking.Events;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Visiting;

/// <summary>
/// The case is one of the strings passed to Track, such as "DIRECT_ACCESS" or "DOWNLOAD_DECLINED".
/// </summary>
public sealed class VisitingCityDownloadEvent(string downloadCase)
    : CustomEvent("VisitingCityDownloadEvent", ("VisitingDownloadCase", downloadCase));

/// <summary>Loads and opens the cities of other players. If pictures are missing, offers to download them first.</summary>
public sealed class VisitingController(
    IVisitedPlayersCityModelSetters model,
    IVisitedPlayersCityDataProvider visitedCity,
    ICityEntityConfigsModelDataProvider configs,
    IAllAssetsProvider assets,
    IVisitingStreetSetter streets,
    IGameStateModelDataProvider gameState,
    CityUnlockedAreasChangedSignal.Trigger areasChanged,
    OpenGameStateCommand openGameState,
    CloseAllDialogsCommand closeAllDialogs,
    OpenDialogCommand openDialog,
    CityDeselectEntityCommand deselect) : QuorController
{
    private static readonly BaseBackendRequestSettings LoadSettings = new(shouldShowLoadingBlocker: true);

    private RequestOtherPlayerServiceVisitPlayer? latest;

    public void VisitPlayer(IBasePlayer player)
    {
        // Comes before both branches, because Load reads the player back from the model, even when
        // the Visiting state asks for the city later.
        model.SetNextPlayerToVisit(player);
        if (assets.AreAllStaticAssetsDownloaded())
            GoVisiting("DIRECT_ACCESS");
        else
            Load(check: true);
    }

    /// <summary>
    /// Skips the check because the Visiting state is already opening when it asks for the city, and
    /// a passed check would open it a second time.
    /// </summary>
    public void LoadOtherPlayerCityData() => Load(check: false);

    public void ResetVisitedCity()
    {
        model.Reset();
        streets.Reset();
        // Keeps an entity of the dropped city from staying selected.
        deselect.Execute();
    }

    private static void Track(string downloadCase) => EventTracking.LogCustomEvent(new VisitingCityDownloadEvent(downloadCase));

    private void Load(bool check)
    {
        // Nothing is sent without a chosen player, which is also the case after a city has been
        // stored, until VisitPlayer names the next one.
        if (visitedCity.GetNextPlayerToVisit() is not { } player)
            return;

        // The player may choose another city before the answer arrives. Only the answer to the latest request counts.
        var request = latest = new RequestOtherPlayerServiceVisitPlayer(player.Id);
        Ask(
            request,
            response =>
            {
                // Example: the player picks A and then B. The answer for A finds B's request in
                // latest and is dropped, while the answer for B is used.
                if (request == latest)
                    OnCityLoaded(response.ResponseData, check);
            },
            settings: LoadSettings);
    }

    private void OnCityLoaded(OtherPlayerCityVO city, bool check)
    {
        var entities = ConvertCityEntities(city.city_map.entities);
        // Stored before the check, so that the Visiting state finds the city and does not request
        // it again.
        SetVisitedCity(city, entities);
        if (!check)
            return;
        // Asks only for the pictures of this city, so a visit can go ahead while other static
        // assets are still missing. Entities without a config are no longer in the list and do not
        // hold it back.
        if (assets.AreAllCityEntitiesAvailable(entities.Select(entity => entity.ConfigId)))
            GoVisiting("AVAILABLE_DATA_SUFFICIENT");
        else
            openDialog.Execute(DialogConstants.ConfirmationPopup, AskForDownload());
    }

    /// <summary>
    /// Works with or without a stored city, since VisitingGameState requests a missing one itself.
    /// </summary>
    private void GoVisiting(string downloadCase)
    {
        Track(downloadCase);
        closeAllDialogs.Execute();
        openGameState.Execute(GameStateId.Visiting);
    }

    /// <summary>
    /// If the player accepts, the loaded city stays in the model during the download, and
    /// InterruptedVisit reports a visit under way. If the player declines, the city is dropped.
    /// </summary>
    private ConfirmationPopupParam AskForDownload() => new(
        this._("MOBILE_29|Download needed!"),
        this._("MOBILE_168|In order to visit this city, you need to download additional content. Confirm?"))
    {
        ConfirmText = this._("Yes"),
        CancelText = this._("No"),
        OnConfirm = () =>
        {
            Track("DOWNLOAD_ACCEPTED");
            // Read before the Download state is opened, so that the event names the state from
            // which the player came.
            EventTracking.LogCustomEvent(new ForceDownloadEventTracking(
                gameState.CurrentGameStateId, ForceDownloadEventTracking.ForceDownloadTrigger.VisitingCity));
            closeAllDialogs.Execute();
            openGameState.Execute(GameStateId.Download);
        },
        OnCancel = () =>
        {
            Track("DOWNLOAD_DECLINED");
            ResetVisitedCity();
        },
    };

    private List<ICityEntity> ConvertCityEntities(List<CityMapEntityVO> entities)
    {
        List<ICityEntity> converted = [];
        foreach (var vo in entities)
        {
            // The config depends on both id and stage. An entity without one is recorded and left
            // out, so a single unknown building does not prevent the visit: of three entities with
            // one unknown, two are shown.
            if (configs.GetCityEntityConfigForEntityId(vo.cityentity_id, vo.stage) is { } config)
                converted.Add(new CityEntity(config, vo));
            else
                ErrorTracking.RecordException("CityEntityConfigNotFoundWhileVisiting", $"ConfigId: {vo.cityentity_id ?? "null"}");
        }

        return converted;
    }

    private void SetVisitedCity(OtherPlayerCityVO vo, List<ICityEntity> entities)
    {
        var areas = new UnlockedAreasModel(areasChanged);
        areas.UpdateUnlockedAreasWithVOs(vo.city_map.unlocked_areas);
        // Without guild info in the answer, the player is built with a null guild.
        var guild = vo.other_player.guild_info is { } info ? new GuildInfo(info) : null;
        // Set before SetPlayersCity, because its signal lets the Visiting state go on to draw, and
        // the street sprites depend on these.
        streets.SetStreets(entities.FindAll(entity => entity.IsStreet()));
        model.SetPlayersCity(new VisitedCity(
            entities, areas, vo.city_name, new GuildPlayer(vo.other_player, guild),
            PlayerRelation.GetPlayerRelationForId(vo.relation), vo.technologySection));
        // The request is fulfilled, so a later Load sends nothing until another player is chosen.
        model.SetNextPlayerToVisit(null);
    }
}
