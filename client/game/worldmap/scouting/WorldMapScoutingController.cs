using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.WorldMap.Map;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Scouting;

public sealed class WorldMapScoutingController(
    IWorldMapModelManipulator worldMap, IWorldMapScoutingModelSetters scouting, IPremiumCostsCalculator premiumCosts)
    : QuorController
{
    private static readonly BaseBackendRequestSettings StartSettings = new(shouldShowLoadingBlocker: true);

    /// <summary>If the server refuses, the scouts may be elsewhere. The map is therefore requested again.</summary>
    public void StartScouting(IScoutableProvince province) => SendOrTakeBack(
        new RequestWorldMapScoutServiceStartScouting(r: province.CellPosition.Q, q: province.CellPosition.R),
        () => MessageBus.SendBackendMessage(new RequestWorldMapServiceFetchInitialWorldMapData()),
        StartSettings);

    public void FinishScouting(IScoutData scout)
    {
        ErrorTracking.Log($"Finishing scouting {scout.RemainingTime}");
        MessageBus.SendBackendMessage(
            new RequestWorldMapScoutServiceFinishScouting(r: scout.CellPosition.Q, q: scout.CellPosition.R));
    }

    public void InstantFinishScouting(IScoutData? scout)
    {
        if (scout is null)
            return;
        var price = premiumCosts.GetInstantFinishScoutingCosts(scout.RemainingTime.GetRemainingWholeSeconds());
        MessageBus.SendBackendMessage(
            new RequestWorldMapScoutServiceInstantFinish(r: scout.CellPosition.Q, q: scout.CellPosition.R, price));
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseWorldMapScoutServiceStartScouting>(response =>
        {
            scouting.UpdateScoutData(response.ResponseData.scout);
            scouting.UpdateScoutableProvinces(response.ResponseData.locations_to_scout ?? []);
        });
        Subscribe<ResponseWorldMapScoutServiceFinishScouting>(response => OnFinished(response.ResponseData));
        Subscribe<ResponseWorldMapScoutServiceInstantFinish>(response => OnFinished(response.ResponseData));
        Subscribe<ResponseWorldMapScoutServiceFindProvincesToScout>(
            response => scouting.UpdateScoutableProvinces(response.ResponseData));
        Subscribe<ResponseWorldMapScoutServiceUpdateScout>(response => scouting.UpdateScoutData(response.ResponseData));
        Subscribe<ResponseWorldMapScoutServiceRemoveScout>(_ => scouting.UpdateScoutData(null));
    }

    private void OnFinished(List<WorldMapAreaVO> areas)
    {
        scouting.UpdateScoutData(null);
        worldMap.UpdateAreas(areas);
    }
}
