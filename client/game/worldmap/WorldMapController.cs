/*
 * Connects the server's map messages with the map's model. Two methods send requests, and the
 * answers arrive separately through the subscriptions, which pass the records to the model
 * manipulator. The signals for updated areas and provinces then hand the provinces to the time
 * tracker, so tracking follows changes to the model and not single messages.
 */
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap;

/// <summary>
/// Requests areas of the world map, applies the server's updates to the map, and watches the provinces' countdowns.
/// </summary>
public sealed class WorldMapController(
    IWorldMapModelManipulator worldMap, IWorldMapDataProvider provinces, WorldMapModelUpdateAreasSignal areasUpdated,
    WorldMapModelUpdateProvinceSignal provinceUpdated, WorldMapAreasNotFetchedSignal.Trigger areasNotFetched) : QuorController
{
    private readonly ProvinceTimeTracker timeTracker = new(worldMap, provinces);

    /// <summary>
    /// If the request is taken back, the same ids are fired again in a signal, so that listeners
    /// know which areas are still missing.
    /// </summary>
    public void FetchVisibleAreas(List<string> newAreaIds) =>
        SendOrTakeBack(new RequestWorldMapServiceFetchAreas(newAreaIds), () => areasNotFetched.Fire(newAreaIds));

    public void FetchIncompletedProvinces() => MessageBus.SendBackendMessage(new RequestWorldMapServiceGetIncompleteProvinces());

    public void UpdateProvince(IWorldMapProvince province) => worldMap.UpdateProvince(province);

    protected override void SubscribeToBus()
    {
        // Reads the provinces by each area's position, because the signal carries areas only.
        Subscribe(areasUpdated, areas =>
            areas.ForEach(area => timeTracker.TrackProvinces(provinces.GetProvincesForAreaAt(area.CellPosition))));
        Subscribe(provinceUpdated, timeTracker.TrackProvince);
        // Completing the tutorial empties the map, so areas must be fetched again afterwards.
        Subscribe<ResponseTutorialServiceComplete>(_ => worldMap.Clear());
        Subscribe<ResponseWorldMapServiceFetchAreas>(response => worldMap.UpdateAreas(response.ResponseData));
        Subscribe<ResponseWorldMapServiceUpdateMapArea>(response => worldMap.UpdateAreas(response.ResponseData));
        Subscribe<ResponseWorldMapServiceUpdateProvince>(response => worldMap.UpdateProvince(response.ResponseData));
        Subscribe<ResponseTournamentServiceUpdateAllTournamentProvinces>(
            response => response.ResponseData.ForEach(worldMap.UpdateProvince));
        Subscribe<ResponseWorldMapServiceUpdateTournamentTime>(response => OnUpdateTournamentTime(response.ResponseData));
        Subscribe<ResponseWorldMapServiceGetIncompleteProvinces>(
            response => worldMap.UpdateIncompleteProvinces(response.ResponseData));
    }

    protected override void Invalidate() => timeTracker.Invalidate();

    private void OnUpdateTournamentTime(TournamentProvinceUpdateVO update)
    {
        // Column and row are swapped in the server's record, so r comes first. An update for a
        // cell without a tournament province is ignored.
        if (provinces.GetProvinceAt(new OffsetCoordinate(update.r, update.q)) is not ITournamentProvince province)
            return;
        province.PremiumCosts = update.premiumCosts;
        province.RemainingTime = RemainingTime.CreateRemainingTimeFor(update.remainingTime);
        // The new time also resets the progress to zero. The changes are made before
        // UpdateProvince, so that it passes on the finished state.
        province.NumberOfCompletedEncounters = 0;
        worldMap.UpdateProvince(province);
    }
}
