using SkiaSharp;
using Tessary.Client.Core.Content.Assets;
using Tessary.Client.Core.Frame.Devices;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Cameras;
using Tessary.Client.Game.City.Expansions;
using Tessary.Client.Game.City.Modes;
using Tessary.Client.Game.City.Seasons;
using Tessary.Client.Game.City.Views.Looks;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.City.Views.Land;

/// <summary>
/// The land: grass, lawn where the player may build, and around it the country with its cliffs, waters and woods, which fades into
/// haze. It lies behind everything else.
/// </summary>
public sealed class CityMapRenderer : StillRenderer
{
    private const int PlotSize = ExpansionUnlockedArea.EXPANSION_SIZE;
    private const float ForestShare = 0.4f;

    // In world units: the land beyond the map's corners, and how far a picture reaches from its anchor.
    private static readonly Vector2 Surroundings = new(13, 8), PlantReach = new(2.5f);
    private static readonly Rect Clearing = Rect.FromMinMax(new Vector2(-0.8f, -1.5f), new Vector2(0.8f, 0.2f));

    // What is laid there must not lie in the trees.
    [Wired] private readonly Node[] treasurePlaces = null!;

    private readonly SignalSubscriber subscriber = new();
    private List<Picture> pictures = [];
    private IUnlockedAreasModel ownAreas = null!;
    private IVisitedPlayersCityDataProvider visitedCity = null!;
    private bool showsVisitedCity;
    private ICityMapSizeModel mapSize = null!;
    private CityDecorationLocationCalculator lockedLand = null!;
    private CityDecorations? decorations;
    private IOwnPlayerModelDataProvider player = null!;
    private bool arePlotsBare;
    private AssetResolution? resolution;
    private Sprite? grass, forest, patches, haze;
    private Rect land;

    public override Rect LocalBounds => land;

    /// <param name="season">Decides on the land's colours; null for the usual ones.</param>
    public void Load(AssetResolution assetResolution, SeasonAsset? season = null)
    {
        resolution = assetResolution;
        Color = season?.Tint ?? Color.White;
        Material = season is null
            ? null
            : new Material { Map = LandColors.For(season.Land), Exposure = season.Exposure };
        Lay();
    }

    protected override void DrawStill(Painter painter, Color tint)
    {
        Cover(painter, grass, tint);
        Cover(painter, forest, tint.WithAlpha(ForestShare));
        Spread(painter, patches, tint);
        var visible = painter.Visible;
        foreach (var (sprite, placement, area) in pictures)
        {
            if (area.Overlaps(visible))
                painter.DrawSprite(sprite, placement, tint);
        }

        Spread(painter, haze, tint);
    }

    protected override void OnDestroy() => subscriber.UnsubscribeAll();

    [Inject]
    private void Initialize(
        IUnlockedAreasModel unlocked, ICityMapSizeModel size, IExpansionModelDataProvider expansions,
        IVisitedPlayersCityDataProvider visited, CityUnlockedAreasChangedSignal areasChanged, CityModeUpdatedSignal modeUpdated,
        VisitedCityStartLoadingBuildingsCommand visitBegins, IOwnPlayerModelDataProvider ownPlayer, ISettings settings,
        ISystemMemoryInfoDataProvider memory)
    {
        (ownAreas, mapSize, visitedCity, player) = (unlocked, size, visited, ownPlayer);
        lockedLand = new CityDecorationLocationCalculator(size, expansions);
        if (!memory.IsLowMemoryDevice())
            decorations = new CityDecorations(
                settings.Load<DecorationLibrary>("HighDecorations") ?? new(), settings.Load<DecorationLibrary>("LowDecorations") ?? new());
        subscriber.Subscribe(visitBegins, Lay);
        subscriber.Subscribe(areasChanged, Lay);
        subscriber.Subscribe(modeUpdated, mode =>
        {
            var showsPlots = mode == CityActionState.EXPANSION || mode == CityActionState.MOVE_ENTITY;
            if (showsPlots == arePlotsBare && !(showsVisitedCity && mode == CityActionState.DEFAULT))
                return;
            arePlotsBare = showsPlots;
            Lay();
        });
    }

    private void Lay()
    {
        if (resolution is not { } quality)
            return;
        // It is needed at once, so it must not wait until the large ones are decoded.
        var isCountry = CountryIn(Stage.Current.Assets.Load<Sprite>("city/landscape/outline"));
        var (width, height) = (mapSize.GetWidth(), mapSize.GetHeight());
        land = Rect.FromMinMax(
            new Vector2(
                SceneProjectionHelper.GetWorldPosition(0, height).X, SceneProjectionHelper.GetWorldPosition(width, height).Y)
            - Surroundings,
            new Vector2(SceneProjectionHelper.GetWorldPosition(width, 0).X, 0) + Surroundings);
        (grass, forest) = (CityPictures.Load("ground/grass", quality), CityPictures.Load("ground/forest", quality));
        (patches, haze) = (CityPictures.Load("ground/patches", quality), CityPictures.Load("ground/haze", quality));
        Repaint();
        pictures = [];
        LoadCountry(quality).ForEach(piece => Add(piece, Vector2.Zero));

        var host = visitedCity.GetVisitedCity();
        showsVisitedCity = host is not null;
        var areas = host?.UnlockedAreasModel ?? ownAreas;
        var cleared = new bool[width, height];
        var lawn = CityPictures.Load("ground/plot", quality);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var cell = new GridPosition(x, y);
                cleared[x, y] = areas.IsGridPositionWithinUnlockedAreas(cell);
                if (cleared[x, y] && x % PlotSize == 0 && y % PlotSize == 0)
                    Add(lawn, SceneProjectionHelper.GetWorldPosition(cell));
            }
        }

        var map = new Rect(0, 0, width, height);
        var woods = new Woods(
            (x, y) => (uint)x < width && (uint)y < height && cleared[x, y],
            place => map.Contains(SceneProjectionHelper.GetGridPoint(place)) || isCountry(SceneProjectionHelper.GetGridPoint(place))
                || IsForTreasure(place));
        var plants = woods.Grow(Rect.FromMinMax(land.Min - PlantReach, land.Max + PlantReach));
        if (decorations is not null)
            plants.AddRange(decorations.Grow(
                lockedLand.GetSurroundingDecorationLocations(areas), host?.Player.Id ?? player.Id, arePlotsBare));
        Plant([.. plants.OrderByDescending(plant => plant.Position.Y)], quality);
    }

    /// <summary>Tells of a place, in cells, whether the country's pictures show something there.</summary>
    /// <param name="outline">A small picture with a pixel for each cell and the map's back corner in its middle.</param>
    internal static Predicate<Vector2> CountryIn(Sprite? outline)
    {
        if (outline is null)
            return _ => false;
        var (width, height) = (outline.Texture.Width, outline.Texture.Height);
        using var pixels = outline.Texture.Image.PeekPixels();
        var alphas = pixels.GetPixelSpan<uint>().ToArray();
        return cell =>
        {
            var (x, y) = ((int)MathF.Floor(cell.X) + width / 2, (int)MathF.Floor(cell.Y) + height / 2);
            return (uint)x < width && (uint)y < height && alphas[y * width + x] != 0;
        };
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

    // All pieces hang on the map's back corner.
    internal static List<Sprite> LoadCountry(AssetResolution quality)
    {
        List<Sprite> pieces = [];
        while (CityPictures.Load($"landscape/{pieces.Count}", quality) is { } piece)
            pieces.Add(piece);
        return pieces;
    }

    private void Plant(List<Woods.Plant> plants, AssetResolution quality)
    {
        var sprites = plants.Select(plant => plant.Kind).Distinct()
            .ToDictionary(kind => kind, kind => CityPictures.Load("scenery/" + kind, quality));
        var shadows = sprites.ToDictionary(entry => entry.Key, entry => CityPictures.ShadowOf(entry.Value));
        plants.ForEach(plant => Add(shadows[plant.Kind], plant.Position, plant.Scale));
        plants.ForEach(plant => Add(sprites[plant.Kind], plant.Position, plant.Scale));
    }

    private void Add(Sprite? sprite, Vector2 position, float scale = 1)
    {
        var placement = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(position);
        if (sprite is not null)
            pictures.Add(new Picture(sprite, placement, sprite.Bounds.Transformed(placement)));
    }

    private void Spread(Painter painter, Sprite? sprite, Color tint)
    {
        if (sprite is not { Bounds: var size })
            return;
        var stretched = Matrix3x2.CreateScale(land.Size / size.Size);
        painter.DrawSprite(sprite, stretched * Matrix3x2.CreateTranslation(land.Min - size.Min * land.Size / size.Size), tint);
    }

    private void Cover(Painter painter, Sprite? ground, Color tint)
    {
        if (ground is not { Bounds: var tile })
            return;
        var whole = new SKRect(land.XMin, land.YMin, land.XMax, land.YMax);
        painter.Tile(ground.Texture, ground.Source, whole, new SKRect(tile.XMin, tile.YMax, tile.XMax, tile.YMin), tint);
    }

    private sealed record Picture(Sprite Sprite, Matrix3x2 Placement, Rect Area);
}
