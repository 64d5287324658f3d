using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Engine.Input;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Views.Blimps;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.City.Treasures;

/// <summary>Places treasures at free spots around the city, and opens those that the player taps.</summary>
public sealed class TreasureHuntCityMediator : SceneObjectWithSignalSubscriber
{
    private const float BlimpDelay = 1, LongestTap = 12;

    [Wired] private readonly IReadOnlyList<Node> treasurePlaces = [];

    [Inject] private readonly ITreasureHuntDataProvider treasures = null!;
    [Inject] private readonly ITreasureHuntAssetProvider templates = null!;
    [Inject] private readonly ICurrencyEventDataProvider currencyEvent = null!;
    [Inject] private readonly IGameStateModelDataProvider gameState = null!;
    [Inject] private readonly IAllAssetsProvider assets = null!;
    [Inject] private readonly AllAssetProvidersInitializedSignal assetsInitialized = null!;
    [Inject] private readonly ICityMapCameraController camera = null!;
    [Inject] private readonly IInputController input = null!;
    [Inject] private readonly IResourceInfoFactory resourceInfos = null!;
    [Inject] private readonly OpenTreasureCommand openTreasure = null!;
    [Inject] private readonly GetCurrencyEventTreasureChestsCommand getEventChests = null!;
    [Inject] private readonly ShowResourcesBlimpCommand showBlimp = null!;
    [Inject] private readonly PlayRewardSoundCommand playRewardSound = null!;

    private readonly List<TreasureHuntCityView> treasureViews = [];
    private readonly List<TreasureHuntType> waitingForAssets = [];
    private bool isTreasureSpawned, isIncidentKnown, canShowInfoBlimp = true;
    private DelayedCall? owedBlimp;
    private Vector2 pressedAt;

    protected override void OnDestroy()
    {
        base.OnDestroy();
        GameClock.RemoveDelayedCall(owedBlimp);
        input.OnJustPressed -= OnJustPressed;
        input.OnJustReleased -= OnJustReleased;
    }

    [Inject]
    private void Initialize(
        CurrencyEventFinishedSignal eventFinished, TreasureSpawnedSignal treasureSpawned, GameStateChangedSignal stateChanged)
    {
        Subscribe(eventFinished, () => RemoveTreasures(_ => true));
        Subscribe(treasureSpawned, OnTreasureSpawned);
        Subscribe(stateChanged, OnGameStateChanged);
        input.OnJustPressed += OnJustPressed;
        input.OnJustReleased += OnJustReleased;

        // During an event, this shows no info blimp yet. It follows when the server sends the event's treasures.
        canShowInfoBlimp = !currencyEvent.IsEventActive();
        OnTreasureSpawned(TreasureHuntType.CURRENCY_EVENT);
        OnTreasureSpawned(TreasureHuntType.VIDEO_AD);
        canShowInfoBlimp = true;
    }

    private void OnTreasureSpawned(TreasureHuntType type)
    {
        if (type == TreasureHuntType.NEIGHBOURLY_HELP)
            return;
        RemoveTreasures(view => view.TreasureType == type);
        if (type == TreasureHuntType.CURRENCY_EVENT && !currencyEvent.IsEventActive())
            return;
        if (!assets.AreAllProvidersInitialized())
        {
            WaitForAssets(type);
            return;
        }

        if (treasures.GetTreasureQuantity(type) is not (> 0 and var quantity))
            return;
        List<int> free = [.. Enumerable.Range(0, treasurePlaces.Count).Where(index => treasurePlaces[index].Children.Count == 0)];
        for (; quantity > 0 && free.Count > 0; quantity--)
        {
            var index = Stage.Get<RandomSource>().Pick(free);
            free.Remove(index);
            Place(type, index);
        }

        var isKnown = type == TreasureHuntType.VIDEO_AD && isIncidentKnown;
        isIncidentKnown = false;
        if (!canShowInfoBlimp || isKnown || (type == TreasureHuntType.VIDEO_AD && ShowsEventChests()))
            return;
        if (gameState.CurrentGameStateId == GameStateId.City)
            ShowInfoBlimp();
        else
            isTreasureSpawned = true;
    }

    private void WaitForAssets(TreasureHuntType type)
    {
        if (waitingForAssets.Count == 0)
            Subscribe(assetsInitialized, OnAssetsInitialized);
        if (!waitingForAssets.Contains(type))
            waitingForAssets.Add(type);
    }

    private void OnAssetsInitialized()
    {
        Unsubscribe(assetsInitialized, OnAssetsInitialized);
        TreasureHuntType[] waiting = [.. waitingForAssets];
        waitingForAssets.Clear();
        Array.ForEach(waiting, OnTreasureSpawned);
    }

    private void Place(TreasureHuntType type, int index)
    {
        if (templates.GetTemplateForTreasureHuntType(type) is not { } template)
            return;
        var view = Container.Instantiate<TreasureHuntCityView>(template, treasurePlaces[index]);
        view.Index = index;
        view.TreasureType = type;
        view.OnHideCompleteCallback += OnTreasureHidden;
        treasureViews.Add(view);
    }

    private void RemoveTreasures(Predicate<TreasureHuntCityView> isMeant)
    {
        for (var i = treasureViews.Count - 1; i >= 0; i--)
        {
            if (isMeant(treasureViews[i]))
                OnTreasureHidden(treasureViews[i]);
        }
    }

    // Destroys the view immediately, because its place would otherwise still count as taken.
    private void OnTreasureHidden(TreasureHuntCityView view)
    {
        treasureViews.Remove(view);
        view.Node.DestroyNow();
    }

    private void OnJustPressed(Vector2 position, bool isOverUI) => pressedAt = position;

    private void OnJustReleased(Vector2 position, bool isOverUI)
    {
        if (isOverUI || Vector2.Distance(position, pressedAt) > LongestTap || camera.GetCamera() is not { } cityCamera)
            return;
        var point = cityCamera.ScreenToWorld(position);
        if (treasureViews.Find(view => view.IsHit(point)) is { } hit && hit.IsCollectable())
            CollectTreasure(hit);
    }

    private void CollectTreasure(TreasureHuntCityView view)
    {
        if (view.TreasureType == TreasureHuntType.VIDEO_AD)
        {
            OnTreasureHidden(view);
            isIncidentKnown = true;
            openTreasure.Execute(TreasureHuntType.VIDEO_AD, null);
            return;
        }

        view.SetPending();
        var place = view.Node.Position;
        openTreasure.Execute(view.TreasureType, rewards =>
        {
            // The view may be gone, if new treasures were announced meanwhile.
            view.OrNull()?.Collect();
            showBlimp.Execute(new WorldSpaceResourcesBlimp(
                place, resourceInfos.CreateResourceInfoListForResources(
                    new SimpleResourcesRewardReceiver().ParseRewards(rewards))));
            playRewardSound.Execute();
        });
    }

    private void OnGameStateChanged(GameStateId state)
    {
        Node.SetActive(state == GameStateId.City);
        if (state != GameStateId.City)
            return;
        if (currencyEvent.IsEventActive())
            getEventChests.Execute();
        if (!isTreasureSpawned)
            return;
        isTreasureSpawned = false;
        owedBlimp = GameClock.DelayCall(ShowInfoBlimp, BlimpDelay);
    }

    private void ShowInfoBlimp()
    {
        // The treasures may be gone by the time the player returns to the city.
        if (treasureViews.Count == 0)
            return;
        var config = ShowsEventChests() ? currencyEvent.GetActiveEventConfig() : null;
        var type = config is null ? TreasureHuntType.VIDEO_AD : TreasureHuntType.CURRENCY_EVENT;
        if (templates.GetCityBlimpTemplateForTreasureHuntType(type) is { } template)
            Container.Instantiate<TreasureHuntInfoBlimpView>(template, Node)
                .Show(config is null ? this._("VIDEO_ADS|An incident has appeared!") : config.TreasureHint ?? "");
    }

    private bool ShowsEventChests() =>
        currencyEvent.IsEventActive() && treasureViews.Exists(view => view.TreasureType == TreasureHuntType.CURRENCY_EVENT);
}
