using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Scouting;

namespace Tessary.Client.Game.WorldMap;

/// <summary>Requests the map around the player's city from the server, and stores the answer.</summary>
public sealed class WorldMapStartupController(
    IWorldMapModelManipulator worldMap, IWorldMapScoutingModelSetters scouting, WorldMapDataLoadedSignal.Trigger dataLoaded)
    : QuorController
{
    public void RequestStartupData() => MessageBus.SendBackendMessage(new RequestWorldMapServiceFetchInitialWorldMapData());

    protected override void SubscribeToBus() => Subscribe<ResponseWorldMapServiceFetchInitialWorldMapData>(
        response => OnStartUpResponseReceived(response.ResponseData));

    private void OnStartUpResponseReceived(WorldMapStartUpVO startup)
    {
        // Sets the size first, because subscribers use it as soon as the areas change.
        worldMap.UpdateSize(startup.world_map_area_length, startup.world_map_area_height);
        worldMap.UpdateAreas([startup.player_world_map_area_vo]);
        scouting.UpdateScoutableProvinces(startup.locations_to_scout ?? []);
        scouting.UpdateScoutData(startup.scout);
        dataLoaded.Fire();
    }
}
