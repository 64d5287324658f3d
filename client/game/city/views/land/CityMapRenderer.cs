using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.City.Cameras;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Grid;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views.Flat;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>Draws the land under the city and the landscape around it.</summary>
public sealed class CityMapRenderer : StillRenderer
{
    // In world units: how far the land extends beyond the map's corners, and how far a plant's picture extends from its anchor.
    private static readonly Vector2 Surroundings = new(13, 8), PlantReach = new(2.5f);
    private static readonly Rect Treasure = Rect.FromMinMax(new Vector2(-0.42f), new Vector2(0.42f)),
        Clearing = Rect.FromMinMax(new Vector2(-0.8f, -1.5f), new Vector2(0.8f, 0.2f)),
        SpireGround = Rect.FromMinMax(new Vector2(-2.3f, -1.2f), new Vector2(2.3f, 0.8f));

    // Pictures that are visible as soon as the city appears, such as the spire and the buttons. The land's pictures are loaded
    // separately.
    private static readonly string[] FirstPictures =
    [
        "ui/icons/people0", "ui/icons/resources0", "ui/icons/interface0", "spire/city_cloud", "spire/city_asleep",
        "city/streets/sheet0", "city/walkers/sheet0", "city/scenery/sheet0",
    ];

    // The places of treasures and the spire, where no trees may grow.
    [Wired] private readonly Node[] treasurePlaces = null!;
    [Wired] private readonly Node spire = null!;

    private readonly SignalSubscriber subscriber = new();
    private IUnlockedAreasModel ownAreas = null!;
    private IVisitedPlayersCityDataProvider visitedCity = null!;
    private IVisitedCity? host;
    private ICityMapSizeModel mapSize = null!;
    private CityDecorationLocationCalculator lockedLand = null!;
    private CityDecorations? decorations;
    private IOwnPlayerModelDataProvider player = null!;
    private bool arePlotsBare;
    private AssetResolution? resolution;
    private SeasonAsset? season;
    private Ground? ground;
    private Lawn? lawn;
    private List<Woods.Plant> woods = [];
    private Scenery? scenery;
    private Rect land;

    public override Rect LocalBounds => land;

    /// <summary>The plants around the city, from the back to the front.</summary>
    internal IReadOnlyList<Woods.Plant> Plants => woods;

    private IUnlockedAreasModel Areas => host?.UnlockedAreasModel ?? ownAreas;

    /// <summary>Begins to decode the pictures that every city needs, even before the city is loaded.</summary>
    public static void Prepare(AssetResolution quality)
    {
        if (!Stage.Current.DecodesAhead)
            return;
        var assets = Stage.Current.Assets;
        Task.Run(() =>
        {
            // The pictures of the land are needed first, so they are requested last: the decoder always begins with the newest
            // request.
            foreach (var picture in FirstPictures)
                assets.Load<Texture>(picture)?.Prepare();
            Country.Load(quality);
            _ = new Ground(default, quality);
        });
    }

    /// <param name="assetResolution">The resolution of the pictures.</param>
    /// <param name="current">The season, which changes the colours and plants of the land. Null for the usual look.</param>
    public void Load(AssetResolution assetResolution, SeasonAsset? current = null)
    {
        resolution = assetResolution;
        season = current;
        Color = season?.Tint ?? Color.White;
        Material = season is null
            ? null
            : new Material { Map = LandColors.For(season.Land), Exposure = season.Exposure };
        Lay();
    }

    protected override void DrawStill(Painter painter, Color tint)
    {
        ground?.Draw(painter, tint);
        scenery?.Draw(painter, tint);
    }

    protected override void DrawVeil(Painter painter, Color tint) => ground?.DrawHaze(painter, tint);

    protected override void OnDestroy() => subscriber.UnsubscribeAll();

    [Inject]
    private void Initialize(
        IUnlockedAreasModel unlocked, ICityMapSizeModel size, IExpansionModelDataProvider expansions,
        IVisitedPlayersCityDataProvider visited, CityUnlockedAreasChangedSignal areasChanged, CityModeUpdatedSignal modeUpdated,
        VisitedCityStartLoadingBuildingsCommand visitBegins, IOwnPlayerModelDataProvider ownPlayer, ISettings settings,
        ISystemMemoryInfoDataProvider memory)
    {
        ownAreas = unlocked;
        mapSize = size;
        visitedCity = visited;
        player = ownPlayer;
        lockedLand = new CityDecorationLocationCalculator(size, expansions);
        if (!memory.IsLowMemoryDevice())
            decorations = new CityDecorations(
                settings.Load<DecorationLibrary>("HighDecorations") ?? new(),
                settings.Load<DecorationLibrary>("LowDecorations") ?? new());
        subscriber.Subscribe(visitBegins, Lay);
        subscriber.Subscribe(areasChanged, Lay);
        subscriber.Subscribe(modeUpdated, Follow);
    }

    private void Follow(CityActionState mode)
    {
        var tint = (CityDisplayConstants.ValidFlatViewDisplayStates.Contains(mode) ? season?.TintWhilePlacing : season?.Tint)
            ?? Color.White;
        var isMoving = mode == CityActionState.MOVE_ENTITY;
        if (tint != Color)
        {
            Color = tint;
            Repaint();
        }

        var isVisitOver = host is not null && mode == CityActionState.DEFAULT;
        if (isMoving == arePlotsBare && !isVisitOver)
            return;
        arePlotsBare = isMoving;
        if (isVisitOver)
            Lay();
        else
            Furnish();
    }

    private void Lay()
    {
        if (resolution is not { } quality)
            return;
        var (width, height) = (mapSize.GetWidth(), mapSize.GetHeight());
        land = LandAround(width, height);
        ground = new Ground(land, quality);
        host = visitedCity.GetVisitedCity();
        lawn = new Lawn(Areas, width, height);
        woods = new Woods(lawn.Has, TakenPlaces(new Rect(0, 0, width, height)))
            .Grow(Rect.FromMinMax(land.Min - PlantReach, land.Max + PlantReach));
        woods.RemoveAll(plant => IsBelowTreasure(plant, quality));
        Furnish();
    }

    private void Furnish()
    {
        if (resolution is not { } quality)
            return;
        var laid = new Scenery(quality, season);
        Country.Load(quality).ForEach(piece => laid.Add(piece.Near, Vector2.Zero, far: piece.Far));
        lawn?.LayOn(laid, quality, season);
        laid.Plant(
        [
            .. woods,
            .. decorations?.Grow(lockedLand.GetSurroundingDecorationLocations(Areas), host?.Player.Id ?? player.Id, arePlotsBare)
            ?? [],
        ]);
        scenery = laid;
        Repaint();
    }

    private static Rect LandAround(int width, int height) => Rect.FromMinMax(
        new Vector2(SceneProjectionHelper.GetWorldPosition(0, height).X, SceneProjectionHelper.GetWorldPosition(width, height).Y)
        - Surroundings,
        new Vector2(SceneProjectionHelper.GetWorldPosition(width, 0).X, 0) + Surroundings);

    // Returns a function that tells whether a position in the world must stay free of trees.
    private Func<Vector2, bool> TakenPlaces(Rect map)
    {
        var isCountry = Country.Within(Stage.Current.Assets.Load<Sprite>("city/landscape/outline"));
        return place =>
            map.Contains(SceneProjectionHelper.GetGridPoint(place)) || isCountry(SceneProjectionHelper.GetGridPoint(place))
            || IsForTreasure(place) || SpireGround.Contains(place - spire.Position);
    }

    private bool IsForTreasure(Vector2 place)
    {
        foreach (var clearing in treasurePlaces)
        {
            if (Clearing.Contains(place - clearing.Position))
                return true;
        }

        return false;
    }

    // Whether a treasure would stand on top of the plant, because the plant grows in front of it and is tall.
    private bool IsBelowTreasure(Woods.Plant plant, AssetResolution quality)
    {
        foreach (var treasure in treasurePlaces)
        {
            var place = plant.Position - treasure.Position;
            if (place.Length() > PlantReach.X || place.Y > Treasure.YMin)
                continue;
            var placement = Matrix3x2.CreateScale(plant.Scale) * Matrix3x2.CreateTranslation(place);
            if (CityPictures.Load("scenery/" + plant.Kind, quality)?.Bounds.Transformed(placement).Overlaps(Treasure) == true)
                return true;
        }

        return false;
    }
}
