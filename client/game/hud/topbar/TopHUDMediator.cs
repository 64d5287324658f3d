using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.Buildings.Population;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Relics;
using Tessary.Client.Game.Shop.Videos;

namespace Tessary.Client.Game.Hud.TopBar;

/// <summary>
/// The part of the top bar that shows the city's population, builders and culture level, or the relics on the world map.
/// </summary>
public sealed class TopHUDMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly Node cityGroup = null!, worldMapGroup = null!;
    [Wired] private readonly RelicView[] relics = [];
    [Wired] private readonly AnimatedNumber workersIdle = null!;
    [Wired] private readonly Text workersMax = null!;
    [Wired] private readonly Button buildersPanel = null!;
    [Wired] private readonly Image cultureIcon = null!, buildersIcon = null!, populationIcon = null!;

    /// <summary>
    /// The icon for each culture level, beginning with level 0. The last icon is also used for all higher levels.
    /// </summary>
    [Wired] private readonly Sprite[] cultureLevelIcons = [];

    private IWorkersDataProvider workers = null!;
    private ICultureModelDataProvider culture = null!;
    private IGameStateModelDataProvider gameState = null!;
    private IResourceSpriteResolver sprites = null!;
    private IRelicBoostsProvider relicBoosts = null!;

    protected override void OnStart()
    {
        buildersIcon.Sprite = sprites.GetBuilderIcon();
        populationIcon.Sprite = sprites.GetPopulationIcon();
        UpdateWorkers();
        UpdateCultureIcon();
        SwitchGroups(gameState.CurrentGameStateId);
    }

    [Inject]
    private void Initialize(
        IWorkersDataProvider workers,
        ICultureModelDataProvider culture,
        IGameStateModelDataProvider gameState,
        IResourceSpriteResolver sprites,
        IRelicBoostsProvider relicBoosts,
        RelicsModelUpdatedSignal relicsUpdated,
        GameStateChangedSignal stateChanged,
        CityEntityUpdatedSignal entityUpdated,
        CityEntityRemovedSignal entityRemoved,
        CityEntitiesCleanAndUpdateSignal cityReplaced,
        CultureUpdatedSignal cultureUpdated,
        OpenDialogCommand openDialog,
        IVideoAdDataProvider videoAds,
        BuildersBonusHighlightClearedCommand clearHighlight)
    {
        this.workers = workers;
        this.culture = culture;
        this.gameState = gameState;
        this.sprites = sprites;
        this.relicBoosts = relicBoosts;
        Subscribe(relicsUpdated, UpdateRelics);
        Subscribe(stateChanged, SwitchGroups);
        Subscribe(cultureUpdated, UpdateCultureIcon);
        Subscribe(entityUpdated, (_, _) => UpdateWorkers());
        Subscribe(entityRemoved, _ => UpdateWorkers());
        Subscribe(cityReplaced, (_, _) => UpdateWorkers());
        buildersPanel.Clicked += () =>
        {
            if (workers.GetWorkersHut() is { } hut)
                openDialog.Execute(DialogConstants.CityEntityWorkerHut, hut);
            if (videoAds.ShouldShowBuildersBonusHighlight())
                clearHighlight.Execute();
        };
    }

    private void UpdateWorkers()
    {
        workersIdle.SetImmediately(workers.GetFreeWorkers());
        workersMax.Text = workers.GetMaxWorkers().OfMaximum();
    }

    private void UpdateCultureIcon() =>
        cultureIcon.Sprite = cultureLevelIcons[Math.Clamp(culture.CultureLevel, 0, cultureLevelIcons.Length - 1)];

    private void UpdateRelics()
    {
        var boosts = relicBoosts.GetBoosts().Where(
            boost =>
                boost.Relic.ResourceCategory != ResourceCategory.SENTIENT
                && boost.Relic.ResourceCategory != ResourceCategory.ASCENDED);
        foreach (var (view, boost) in relics.Zip(boosts))
            view.SetRelic(boost);
    }

    private void SwitchGroups(GameStateId state)
    {
        var isOnWorldMap = state == GameStateId.WorldMap;
        cityGroup.SetActive(!isOnWorldMap);
        worldMapGroup.SetActive(isOnWorldMap);
        if (isOnWorldMap)
            UpdateRelics();
    }
}
