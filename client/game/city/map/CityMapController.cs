using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Content.Inventory;
using Tessary.Client.Core.Frame.Lifecycle;
using Tessary.Client.Core.Frame.Startup;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Tutorial;

namespace Tessary.Client.Game.City.Map;

/// <summary>
/// Builds, upgrades and sells buildings, and buys land. The city shows changed buildings before the server has answered.
/// </summary>
public sealed class CityMapController(
    ICityEntitiesModelSetters cityModel,
    ICityEntitiesModelFaker faker,
    IUnlockedAreasModelSetters unlockedAreas,
    IExpansionModelSetters expansionSetter,
    IExpansionModelDataProvider expansions,
    IAllAssetsProvider assets,
    CityNewViewAvailableSignal.Trigger newViewAvailable,
    PlayButtonSoundCommand playSound) : AbstractCityMapController(cityModel)
{
    private readonly List<RequestCityMapServiceRemoveBuilding> waitingStreetRemovals = [];
    private bool hasReceivedStartup, hasReceivedExpansions, isRemovingStreets;
    private ResponseCityMapServiceReset? latestReset;

    public void CreateBuilding(ICityEntityConfig entityConfig, GridPosition position) =>
        Place(entityConfig, position, new RequestCityMapServicePlaceBuilding(entityConfig.Id, position.X, position.Y));

    public void CreateBuildingForPremium(ICityEntityConfig entityConfig, GridPosition position) =>
        Place(entityConfig, position, new RequestCityMapServicePlaceBuildingForPremium(entityConfig.Id, position.X, position.Y));

    public void RemoveBuilding(ICityEntity cityEntity, bool isBackend)
    {
        CityModel.RemoveCityEntity(cityEntity);
        if (!isBackend)
            return;
        var request = new RequestCityMapServiceRemoveBuilding(cityEntity.Id);
        if (!cityEntity.IsStreet())
        {
            // A building from the inventory goes back there, and brings no coins.
            if (!cityEntity.IsUnpacked)
                playSound.Execute(ButtonClickType.TRADE);
            SendRemovals([request], settings: RemovalSettings(cityEntity));
            return;
        }

        waitingStreetRemovals.Add(request);
        if (!isRemovingStreets)
            SendStreetRemovals();
    }

    public void UpgradeBuilding(ICityEntity entity) =>
        Upgrade(entity, new RequestCityMapServiceUpgradeBuilding(entity.Id, entity.Position.X, entity.Position.Y));

    public void PremiumUpgradeBuilding(ICityEntity entity) =>
        Upgrade(entity, new RequestCityMapServiceUpgradeBuildingForPremium(entity.Id, entity.Position.X, entity.Position.Y));

    public void InstantFinishBuilding(ICityEntity entity, int premiumAmount) =>
        Send(entity, new RequestCityMapServiceReduceConstructionTime(entity.Id, premiumAmount));

    public void CancelBuildingUpgrade(ICityEntity cityEntity, GridPosition position) => Send(
        cityEntity, new RequestCityMapServiceCancelUpgrade(cityEntity.Id, position.X, position.Y), RemovalSettings(cityEntity));

    public void BuyExpansion(GridPosition position, ExpansionConfig config, bool isPremium)
    {
        var request = new RequestCityMapServiceUnlockArea(position.X, position.Y, config.GetTypeAsString(), isPremium);
        SendForVerdict([request], isGranted =>
        {
            if (!isGranted || !position.IsSet)
                return;
            unlockedAreas.AddUnlockedArea(new ExpansionUnlockedArea(position));
            UpdateExpansion();
        });
    }

    public void RefreshCity() => MessageBus.SendBackendMessage(new RequestCityMapServiceUpdate());

    public void UnloadCityAssets() => assets.ReleaseAllCityEntities();

    public void UpdateCityMapEntities(List<CityMapEntityVO>? entities) => UpdateCityMapDataVos(entities);

    protected override void SubscribeToBus()
    {
        SubscribeToEntities<ResponseCityMapServiceRemoveBuilding>();
        SubscribeToEntities<ResponseCityMapServiceCancelUpgrade>();
        SubscribeToEntities<ResponseCityMapServicePlaceBuilding>();
        SubscribeToEntities<ResponseCityMapServicePlaceBuildingForPremium>();
        SubscribeToEntities<ResponseCityMapServiceUpgradeBuilding>();
        SubscribeToEntities<ResponseCityMapServiceUpgradeBuildingForPremium>();
        Subscribe<ResponseCityMapServiceReset>(reply =>
        {
            latestReset = reply;
            UpdateCityMapDataVos(reply.ResponseData);
        });
        Subscribe<ResponseCityMapServiceReplaceBuildings>(
            reply => reply.ResponseData?.Take(2).ToList().ForEach(UpdateCityMapEntities));
        Subscribe<ResponseCityMapServiceReplaceBuilding>(reply => UpdateCityMapDataVos(reply.ResponseData));
        Subscribe<ResponseCityMapServiceReduceConstructionTime>(reply => UpdateCityMapDataVos(reply.ResponseData));
        Subscribe<ResponseCityMapServiceUpdateExpansions>(OnExpansionsUpdated);
        Subscribe<ResponseTutorialServiceComplete>(OnTutorialCompleted);
    }

    protected override void Invalidate()
    {
        hasReceivedStartup = hasReceivedExpansions = isRemovingStreets = false;
        latestReset = null;
        waitingStreetRemovals.Clear();
    }

    private static BaseBackendRequestSettings? RemovalSettings(ICityEntity entity) =>
        entity.Type == CityEntityType.ANCIENT_WONDER ? BaseBackendRequestSettings.LOADING_BLOCKER_REQUEST_SETTINGS : null;

    [Inject]
    private void SubscribeToSignals(
        CityStartupProcessedSignal startupProcessed,
        CityEntityConstructionOrUpgradingFinishedSignal constructionFinished,
        EffectExpiredSignal effectExpired,
        AppEnteredForegroundSignal enteredForeground,
        TutorialFinishedSignal tutorialFinished,
        SingleAssetFileDownloadedSignal assetDownloaded)
    {
        Subscribe(startupProcessed, OnStartupProcessed);
        Subscribe(constructionFinished, _ => RefreshCity());
        Subscribe(effectExpired, CityModel.HandleExpiringEffect);
        Subscribe(enteredForeground, CityModel.RefreshAllStates);
        Subscribe(tutorialFinished, UpdateExpansion);
        Subscribe(assetDownloaded, download => OnAssetDownloaded(download.FileName));
    }

    private void SubscribeToEntities<TResponse>() where TResponse : ServerResponse<List<CityMapEntityVO>> =>
        Subscribe<TResponse>(reply => UpdateCityMapDataVos(reply.ResponseData));

    private void Place(ICityEntityConfig config, GridPosition position, ServerRequest request)
    {
        var entity = CityModel.CreateNewEntity(config, position);
        CityModel.SetEntityInteractionDisabled(entity, true);
        SendForVerdict([request], isGranted =>
        {
            if (isGranted || !entity.IsNewEntity)
                return;
            CityModel.RemoveCityEntity(entity);
            playSound.Execute(ButtonClickType.REFUSED);
        });
    }

    // Sends one batch at a time, because answers in the wrong order would leave outdated amounts of resources.
    private void SendStreetRemovals()
    {
        RequestCityMapServiceRemoveBuilding[] batch = [.. waitingStreetRemovals];
        waitingStreetRemovals.Clear();
        isRemovingStreets = batch.Length > 0;
        if (isRemovingStreets)
            SendRemovals(batch, SendStreetRemovals);
    }

    private void SendRemovals(
        RequestCityMapServiceRemoveBuilding[] batch, Action? onSettled = null, IBackendRequestSettings? settings = null)
    {
        // Lets a building come back if the server refuses to remove it.
        foreach (var removal in batch)
            RequestOwners.Current.Watch(removal, () => CityModel.TakeBackRemoval(removal.cityMapId));
        MessageBus.SendBackendMessage(new BaseRequestCallback(onSettled, _ => OnLost()), settings, [.. batch]);

        void OnLost()
        {
            foreach (var removal in batch)
                CityModel.TakeBackRemoval(removal.cityMapId);
            onSettled?.Invoke();
        }
    }

    private void Upgrade(ICityEntity entity, ServerRequest request)
    {
        faker.FakeUpgradeCityEntity(entity, entity.ActiveLevel() + 1);
        Send(entity, request);
    }

    private void Send(ICityEntity entity, ServerRequest request, IBackendRequestSettings? settings = null)
    {
        CityModel.SetEntityInteractionDisabled(entity, true);
        SendForVerdict([request], OnAnswered, settings: settings);

        // After a refusal, the server describes all buildings of the city. One that is left out was sold in another window.
        void OnAnswered(bool isGranted)
        {
            if (!isGranted && latestReset is { ResponseData: { } standing } && latestReset.RequestId == request.RequestId
                && !standing.Exists(record => record.id == entity.Id))
                CityModel.RemoveCityEntity(entity);
        }
    }

    private void OnStartupProcessed()
    {
        hasReceivedStartup = true;
        UpdateExpansion();
    }

    private void OnExpansionsUpdated(ResponseCityMapServiceUpdateExpansions reply)
    {
        expansionSetter.SetExpansionConfigs(reply.ResponseData);
        hasReceivedExpansions = true;
        UpdateExpansion();
    }

    private void OnTutorialCompleted(ResponseTutorialServiceComplete reply)
    {
        if (reply.ResponseData is not { } map)
            return;
        CityModel.CleanAndUpdateEntities(map.entities);
        unlockedAreas.UpdateUnlockedAreasWithVOs(map.unlocked_areas);
    }

    private void OnAssetDownloaded(string fileName)
    {
        if (assets.GetAllCityEntityConfigIdsForFileName(fileName) is { Count: > 0 } configIds)
            newViewAvailable.Fire([.. configIds]);
    }

    private void UpdateExpansion()
    {
        if (hasReceivedStartup && hasReceivedExpansions)
            CityModel.RearrangeExpansions(expansions.GetExpansionLocations());
    }
}
