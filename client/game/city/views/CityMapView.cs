/*
 * Keeps a view and a behaviour controller for the entities on the map and answers which of them
 * lies under a point of the screen. Create registers an entry in mapViews, viewsList and the draw
 * order helper, and Remove takes it out of all three, so entries should come and go through that
 * pair. UpdateCityEntity decides between refreshing an entry and replacing it. Before the first
 * camera renders, OnPreRender sorts the buildings if needed and hides repeated bubbles. Initialize
 * has to run before entities are added, because Create uses the helper and the trigger that it
 * stores.
 */
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Behaviors;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.DrawOrder;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views.Effects;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.City.Views.Land;

namespace Tessary.Client.Game.City.Views;

/// <summary>Owns the view and the behaviours of every entity that is shown, and keeps their draw order up to date.</summary>
public sealed partial class CityMapView : SceneObjectWithSignalSubscriber, ICityMapView
{
    [Wired] private readonly CityEntityViewFactory cityEntityViewFactory = null!;
    [Wired] private readonly List<Camera> cityMapCamera = null!;
    [Wired] private readonly CityMapRenderer cityMapRenderer = null!;
    [Wired] private readonly EffectManager effectManager = null!;

    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly ISeasonsDataProvider seasons = null!;

    /// <summary>
    /// Compares entities by reference, so a different instance that describes the same building
    /// finds no view here.
    /// </summary>
    private readonly Dictionary<ICityEntity, CityEntityViewBehaviorData> mapViews = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// Holds the same entries as mapViews, in the order of their creation. That order settles ties
    /// in the hit tests and decides which of several repeated bubbles stays visible.
    /// </summary>
    private readonly List<CityEntityViewBehaviorData> viewsList = [];
    private IBehaviorRuleConfiguration? behaviorConfiguration;
    private AssetResolution assetResolution = AssetResolution.Highest;
    private CityActionState mode = CityActionState.DEFAULT;
    private CityEntityViewCreatedSignal.Trigger entityViewCreatedTrigger = null!;
    private ICityMapCameraController cameraController = null!;
    private IDrawOrderHelper drawOrderHelper = null!;
    /// <summary>
    /// The zoom at the last pass over the bubbles. OnPreRender compares it with the camera's zoom,
    /// and Create hands it to new bubbles.
    /// </summary>
    private float cameraSize;
    private bool isHidden, haveBubblesChanged;

    public CityEntityView? GetView(ICityEntity entity) => Find(entity)?.View;

    /// <summary>Returns the topmost bubble that can be tapped at this position on the screen.</summary>
    public CityEntityBubble? GetBubbleAt(Vector2 screenPosition)
    {
        var point = cityMapCamera[0].ScreenToWorld(screenPosition);
        CityEntityBubble? topmost = null;
        foreach (var shown in viewsList)
        {
            // A smaller depth is nearer. A comparison with null is false, so the first hit is
            // accepted. With hits at depths 5, 3 and 4, the 5 is taken, the 3 replaces it and the
            // 4 is rejected. At equal depths the later entry wins.
            if (shown.View.Bubble is { } bubble && bubble.IsHit(point) && !(topmost?.Node.Depth < bubble.Node.Depth))
                topmost = bubble;
        }

        return topmost;
    }

    /// <summary>Returns the frontmost building whose picture is visible at this position on the screen.</summary>
    public ICityEntity? GetBuildingAt(Vector2 screenPosition)
    {
        CityEntityView? frontmost = null;
        foreach (var shown in viewsList)
        {
            // A higher sorting order is nearer, and equal orders go to the later entry. The
            // picture is tested last, so entities that cannot win skip that test.
            if (!shown.Entity.IsStreet() && !(frontmost?.GetSortingOrder() > shown.View.GetSortingOrder())
                && IsSeenAt(shown.Entity, screenPosition))
                frontmost = shown.View;
        }

        return frontmost?.CityEntity;
    }

    /// <summary>
    /// Tests just the first sprite. If there is no view, no sprite, or the first sprite is
    /// disabled, the pattern fails and the answer is false.
    /// </summary>
    public bool IsSeenAt(ICityEntity entity, Vector2 screenPosition) =>
        GetView(entity) is { Sprites: [{ IsActiveAndEnabled: true } picture, ..] }
        && picture.Covers(cityMapCamera[0].ScreenToWorld(screenPosition));

    public void AddCityEntity(ICityEntity entity)
    {
        // Remove accepts null for an entity without a view. Unlike RemoveCityEntity, it spawns no
        // dust.
        Remove(Find(entity));
        Refresh(Create(entity), isStateChanged: true);
    }

    public void UpdateCityEntity(ICityEntity entity, bool isStateChanged)
    {
        var shown = Find(entity);
        if (shown is null || shown.View.NeedsRedraw(entity))
        {
            // The look must be read before the removal, which destroys the old node. An entity
            // that had no view starts opaque, unselected and on the ground.
            var old = shown?.View;
            var alpha = old?.GetAlpha() ?? 1;
            var isSelected = old?.IsSelected ?? false;
            var isFloating = old?.IsFloating ?? false;
            RemoveCityEntity(entity);
            shown = Create(entity);
            // The new behaviour controller has not entered any mode yet, so Refresh must treat the
            // replacement as a state change.
            isStateChanged = true;
            shown.View.SetAlpha(alpha);
            if (isSelected)
                SelectEntity(entity);
            if (isFloating)
            {
                SetFloating(entity, true);
                DisableBehaviors(entity);
            }
        }

        // Floating views are left out here as in UpdateDrawOrdersIfNeeded, so sorting does not
        // pull a lifted building back among its neighbours.
        if (!shown.View.IsFloating)
            drawOrderHelper.AddOrUpdateEntity(entity, shown.View);
        Refresh(shown, isStateChanged);
    }

    public void RemoveCityEntity(ICityEntity entity)
    {
        if (!entity.IsStreet())
            SpawnDust(entity);
        Remove(Find(entity));
    }

    public void RemoveAllCityEntities()
    {
        // Takes entries from the end, so the others need not move up in the list, and calls Remove
        // directly, so no dust appears.
        while (viewsList.Count > 0)
            Remove(viewsList[^1]);
    }

    public void SetAssetResolution(AssetResolution resolution) => assetResolution = resolution;

    public void SetBehaviorRuleConfig(IBehaviorRuleConfiguration configuration) => behaviorConfiguration = configuration;

    public void UpdateBehaviors(CityActionState mode)
    {
        // Refresh and OnCityEntityViewStart read the stored mode, which is how views created later
        // adopt it.
        this.mode = mode;
        // An index loop carries on if a behaviour adds a view meanwhile, where foreach would
        // throw.
        for (var i = 0; i < viewsList.Count; i++)
            viewsList[i].BehaviorController.UpdateEnterBehaviors(mode);
    }

    public void LoadMap()
    {
        cityMapRenderer.Load(
            assetResolution, settings.GetSeason(seasons.CurrentSeason));
        // The bounds are read after Load, so that the camera is limited to the landscape just
        // loaded.
        cameraController.SetBounds(cityMapRenderer.Bounds);
    }

    public void UpdateDrawOrdersIfNeeded()
    {
        if (!drawOrderHelper.IsDirty)
            return;
        drawOrderHelper.Sort();
        foreach (var (entity, view, _) in viewsList)
        {
            // Streets keep the order that Create computed for them, so they need no sorting
            // against buildings.
            if (!entity.IsStreet() && !view.IsFloating)
                view.SetDrawOrder(drawOrderHelper.GetDrawOrderForEntity(entity));
        }
    }

    protected override void OnWake()
    {
        CitySortingLayers.Install(Stage);
        cityMapCamera[0].PreRender += OnPreRender;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        RemoveAllCityEntities();
    }

    [Inject]
    private void Initialize(
        ICityMapCameraController camera, CityEntityViewCreatedSignal.Trigger viewCreated, IDrawOrderHelper drawOrder,
        CityHiddenSignal hidden, CityShowedSignal showed,
        InitializedFlatViewModeSignal flatViewsWanted, CreatedFlatViewModeViewsSignal.Trigger flatViewsCreated)
    {
        cameraController = camera;
        entityViewCreatedTrigger = viewCreated;
        drawOrderHelper = drawOrder;
        Subscribe(showed, OnCityShows);
        Subscribe(hidden, OnCityHides);
        Subscribe(flatViewsWanted, () =>
        {
            // Flat views are created before the signal fires, so its listeners can rely on them.
            viewsList.ForEach(shown => cityEntityViewFactory.CreateFlatView(shown.View));
            flatViewsCreated.Fire();
        });
        camera.SetCameras([.. cityMapCamera]);
    }

    private CityEntityViewBehaviorData? Find(ICityEntity entity) => mapViews.GetValueOrDefault(entity);

    private CityEntityViewBehaviorData Create(ICityEntity entity)
    {
        var position = CityGridProjectionHelper.GetBuildingWorldPositionForEntity(entity);
        // Buildings start at 0 and get their real order at the next sort.
        var drawOrder = entity.IsStreet() ? CityGridProjectionHelper.GetStreetSortingId(entity) : 0;
        var view = cityEntityViewFactory.CreateCityEntityView(entity, position, assetResolution, drawOrder);
        foreach (var sprite in view.Sprites)
            sprite.Prepare(cityMapCamera[0]);
        // OnPreRender visits the bubbles just after a zoom or a reported change, so a new bubble
        // needs the present zoom here.
        view.Bubble?.SeenFrom(cameraSize);
        view.Bubble?.Changed = () => haveBubblesChanged = true;
        drawOrderHelper.AddOrUpdateEntity(entity, view);
        view.StartedEvent += OnCityEntityViewStart;
        var shown = new CityEntityViewBehaviorData(entity, view, new CityEntityBehaviorController(view, Container));
        if (behaviorConfiguration is not null)
            shown.BehaviorController.SetConfiguration(behaviorConfiguration);
        mapViews[entity] = shown;
        viewsList.Add(shown);
        // Fired after the registration, so a listener that calls GetView receives this view.
        entityViewCreatedTrigger.Fire(view);
        return shown;
    }

    private void Refresh(CityEntityViewBehaviorData shown, bool isStateChanged)
    {
        shown.View.SetWorldPosition(CityGridProjectionHelper.GetBuildingWorldPositionForEntity(shown.Entity));
        shown.View.IsLocked = false;
        // Position and lock are set on each call, but the flat view and the behaviours follow only
        // a change of state.
        if (!isStateChanged)
            return;
        cityEntityViewFactory.UpdateFlatView(shown.View);
        shown.BehaviorController.UpdateEnterBehaviors(mode);
    }

    private void Remove(CityEntityViewBehaviorData? shown)
    {
        if (shown is null)
            return;
        mapViews.Remove(shown.Entity);
        // The search starts at the end, so RemoveAllCityEntities finds its entry at the first
        // comparison. The entry must be in the list, because RemoveAt throws for -1.
        viewsList.RemoveAt(viewsList.LastIndexOf(shown));
        drawOrderHelper.RemoveEntity(shown.Entity);
        shown.View.Node.Destroy();
        shown.BehaviorController.Destroy();
    }

    /// <summary>
    /// Finds nothing if the entity was removed before its view started.
    /// </summary>
    private void OnCityEntityViewStart(CityEntityView view) =>
        Find(view.CityEntity)?.BehaviorController.UpdateEnterBehaviors(mode);

    private void OnPreRender(Camera camera)
    {
        if (!isHidden)
            UpdateDrawOrdersIfNeeded();
        if (camera.OrthographicSize == cameraSize && !haveBubblesChanged)
            return;
        cameraSize = camera.OrthographicSize;
        // Reset before the pass, so a change that a bubble reports during it leads to another pass
        // at the next rendering.
        haveBubblesChanged = false;
        List<(Sprite Offer, Vector2 Position)> visible = [];
        foreach (var shown in viewsList)
        {
            if (shown.View.Bubble is not { } bubble)
                continue;
            bubble.SeenFrom(cameraSize);
            // A bubble is hidden if a visible one with the same offer is within reach. With equal
            // offers at 0, 3 and 6 and a reach of 4, the second is hidden, but the third stays,
            // because hidden bubbles are not in the list. Bubbles without an offer are not
            // compared.
            var isRepeated = bubble.Offer is { } offer && visible.Exists(other => other.Offer == offer
                && Vector2.Distance(other.Position, bubble.Node.Position) < CityEntityBubble.ReachFrom(cameraSize));
            bubble.SetHidden(isRepeated);
            if (!isRepeated && bubble.Offer is not null)
                visible.Add((bubble.Offer, bubble.Node.Position));
        }
    }

    private void OnCityShows()
    {
        isHidden = false;
        cityMapRenderer.Enabled = true;
        // OnCityHides has emptied the draw order helper, so the entities on the ground must be
        // added again before the next sort.
        foreach (var (entity, view, _) in viewsList)
        {
            if (!view.IsFloating)
                drawOrderHelper.AddOrUpdateEntity(entity, view);
        }

        drawOrderHelper.SetDirty();
    }

    private void OnCityHides()
    {
        isHidden = true;
        cityMapRenderer.Enabled = false;
        drawOrderHelper.Clear();
    }

    /// <summary>
    /// The foreach loops deconstruct this record by position, so a change to its parameters affects
    /// them too.
    /// </summary>
    private sealed record CityEntityViewBehaviorData(
        ICityEntity Entity, CityEntityView View, CityEntityBehaviorController BehaviorController);
}
