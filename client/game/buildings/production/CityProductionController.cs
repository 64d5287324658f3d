using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Map;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Buildings.Production;

/// <summary>Starts, ends and collects productions. A swipe over several buildings collects them together.</summary>
public sealed class CityProductionController(
    ICityEntitiesModelSetters cityModel,
    ICityEntitiesModelDataProvider city,
    IProductionQueueDataProvider queues,
    IProductionQueueManipulator queueManipulator,
    IBoostModelDataManipulator boosts,
    IResourceModelDataProvider resources,
    IProductionDataProvider production,
    PlayCollectionSoundCommand playCollectionSound,
    CityEntityUpdatedSignal.Trigger entityUpdated,
    CityPickedUpResponseSignal.Trigger pickedUp) : AbstractCityMapController(cityModel)
{
    private static readonly ResourceType[] BackendNeededResources = [ResourceType.ORCS, ResourceType.COMMUNITY_WORK];

    private readonly List<ICityEntity> entities = [], entitiesRequiringResponse = [];

    public void StartProduction(ICityEntity entity, int productOption, int productAmount, IRequestCallback? callback)
    {
        if (!IsConfirmed(entity, "EntityWasNullForStartProduction"))
            return;
        var request = new RequestCityProductionServiceStartProductions([entity.Id], productOption, productAmount);
        TriggerProduction([entity], productOption, request, callback);
    }

    public void StartProductionPremium(ICityEntity entity, int productOption, int productAmount, IRequestCallback? callback) =>
        TriggerProduction(
            [entity], productOption, new RequestCityProductionServiceInstantStart(entity.Id, productOption, productAmount),
            callback);

    public void StartUnifiedProduction(ICityEntity cityEntity, int productOption)
    {
        if (!production.CanStartUnifiedProductions(cityEntity.Type))
        {
            ErrorTracking.RecordException(
                "BuildingNotEnabledForUnifiedProduction",
                $"Building of type {cityEntity.Type} not enabled for unified production.");
            return;
        }

        var chosen = cityEntity.Type.IsWorkshop
            ? city.GetIdleAndConnectedWorkshops()
            : ChooseAffordable(cityEntity, productOption);
        var starting = chosen.Where(entity => IsConfirmed(entity, "EntityWasNullForStartUnifiedManufactoryProduction")).ToArray();
        var request =
            new RequestCityProductionServiceStartProductions([.. starting.Select(entity => entity.Id)], productOption, 1);
        TriggerProduction(starting, productOption, request, null);
    }

    public void InstantFinishProduction(ICityEntity entity, IRequestCallback? callback)
    {
        CityModel.SetEntityInteractionDisabled(entity, true);
        MessageBus.SendBackendMessage(
            new BaseRequestCallback(callback), new RequestCityProductionServiceInstantFinish(entity.Id));
    }

    public void CancelProduction(ICityEntity entity, int slotId, IRequestCallback? callback) =>
        SendWhileBusy([entity], new RequestCityProductionServiceCancelProduction(entity.Id, slotId), callback);

    public void DiscardProduction(ICityEntity entity) =>
        SendWhileBusy([entity], new RequestCityProductionServiceDiscardProduction(entity.Id), null);

    public void GetProductionQueue(string? queueId)
    {
        if (string.IsNullOrEmpty(queueId))
        {
            ErrorTracking.RecordException(
                "QueueIdNullException", "Attempt to request production queue with null or empty queueId");
        }

        MessageBus.SendBackendMessage(new RequestCityProductionServiceGetProductionQueue(queueId));
    }

    public void Pickup(ICityEntity entity)
    {
        var revenue = entity.CurrentProduct?.RevenueResource?.Type;
        var isBackendNeeded =
            entity.GetRevenueResources()?.Exists(resource => BackendNeededResources.Contains(resource.Type)) == true;
        var isRandom = revenue == ResourceType.RANDOM;
        var gathered = isRandom || isBackendNeeded ? entitiesRequiringResponse : entities;
        if (gathered.Contains(entity))
            return;
        gathered.Add(entity);
        if (revenue is not null && (isBackendNeeded || !isRandom))
            playCollectionSound.Execute(revenue);
    }

    public void FinishPickup()
    {
        if (entitiesRequiringResponse.Count > 0)
        {
            var ids = TakeIds(entitiesRequiringResponse);
            MessageBus.SendBackendMessage(new RequestCityProductionServicePickupProductionDetails(ids));
        }

        foreach (var entity in entities)
        {
            entity.FakeIdleState();
            entity.IsInteractionDisabled = true;
        }

        if (entities.Count > 0)
            MessageBus.SendBackendMessage(new RequestCityProductionServicePickupProduction(TakeIds(entities)));
    }

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseCityProductionServiceGetProductionQueue>(reply => queueManipulator.UpdateQueue(reply.ResponseData));
        Subscribe<ResponseCityProductionServiceUpdateBoost>(reply => boosts.SetActiveBoosts(reply.ResponseData));
        Subscribe<ResponseCityProductionServicePickupProductionDetails>(OnPickedUp);
    }

    protected override void Invalidate()
    {
        entities.Clear();
        entitiesRequiringResponse.Clear();
    }

    private static bool IsConfirmed(ICityEntity entity, string errorKey)
    {
        if (entity.Id >= 1)
            return true;
        var name = entity.CityEntityConfig.BaseEntityName;
        ErrorTracking.RecordException(
            errorKey, $"Entity Id was invalid: Id {entity.Id}, Type {entity.Type}, BaseEntityName {name}");
        return false;
    }

    private static List<int> TakeIds(List<ICityEntity> gathered)
    {
        var ids = gathered.ConvertAll(entity => entity.Id);
        gathered.Clear();
        return ids;
    }

    // The selected building always takes part. The other buildings follow, lowest id first, until the player cannot pay for more.
    private List<ICityEntity> ChooseAffordable(ICityEntity selected, int productOption)
    {
        var product = selected.CityEntityConfig.Production.GetProductById(productOption);
        var times = product is null ? 0 : resources.GetMaximumAvailableTimesOfResource(product.GetResourceCosts());
        var others = city.GetBuildingsAvailableForUnifiedProduction(selected).Where(other => other.Id != selected.Id);
        return [selected, .. others.OrderBy(other => other.Id).Take(times - 1)];
    }

    private void TriggerProduction(ICityEntity[] starting, int option, ServerRequest request, IRequestCallback? callback)
    {
        foreach (var entity in starting)
            CityModel.StartProduction(entity, option);
        SendWhileBusy(starting, request, callback);
    }

    private void SendWhileBusy(ICityEntity[] busy, ServerRequest request, IRequestCallback? callback)
    {
        foreach (var entity in busy)
            CityModel.SetEntityInteractionDisabled(entity, true);
        var busyQueues = Array.ConvertAll(busy, queues.GetProductionQueue);
        foreach (var queue in busyQueues)
            queue?.IsUpdating = true;
        MessageBus.SendBackendMessage(
            new ProductionQueueBatchRequestCallback(busyQueues, busy, entityUpdated, CityModel, callback), request);
    }

    private void OnPickedUp(ResponseCityProductionServicePickupProductionDetails reply)
    {
        List<ResourceType> kinds = [];
        foreach (var record in reply.ResponseData ?? [])
        {
            var collected = ResourceCollectionBuilder.From(record.cityResource);
            kinds.AddRange(collected.Ids.Take(1));
            pickedUp.Fire(record.entityId, collected);
        }

        // For `BackendNeededResources`, `Pickup` has already played the sound.
        foreach (var kind in kinds.Except(BackendNeededResources))
            playCollectionSound.Execute(kind);
    }
}
