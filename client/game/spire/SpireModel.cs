using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Spire.Chests;

namespace Tessary.Client.Game.Spire;

public interface ISpireGetter
{
    /// <summary>The kind of spire event that runs now or ran last. Returns null if unknown.</summary>
    string? SubType { get; }

    string MapId { get; }

    int Level { get; }

    /// <summary>0 until the player has completed the level's first point.</summary>
    int LastCompletedPointId { get; }

    RemainingTime GateRemainingTime { get; }

    /// <summary>The gate's whole waiting time in seconds.</summary>
    int GateTotalTime { get; }

    SpireState SpireState { get; }

    SeasonalEventPointsArchive? PointsArchive { get; }

    /// <summary>The map points of the spire's current level, in the order of the static data.</summary>
    IReadOnlyList<ISpireMapPoint> GetSpireMapPoints();

    ISpireMapPoint? GetSpireMapPoint(int id);

    IReadOnlyList<ISpireMysteryChest> GetSpireMysteryChests();

    ISpireMysteryChest? GetSpireMysteryChest(int chestLocationId);

    /// <summary>The id of the item shown in the window that announces a spire of this subtype.</summary>
    string? GetSpireItem(string subType);
}

public interface ISpireSetter
{
    void SetSubType(string subType);

    void SetMapData(string mapId, int level, int lastCompletedPointId);

    void SetGateData(int remainingSeconds, int totalSeconds);

    void SetSpireState(SpireState state);

    void SetSpireMapPoints(IEnumerable<ISpireMapPoint> points);

    void SetSpireMysteryChests(IEnumerable<ISpireMysteryChest> chests);

    void SetPointsArchive(SeasonalEventPointsArchive archive);

    /// <summary>Does nothing if there is already an item for spires of this subtype.</summary>
    void AddSpireItem(string subType, string itemId);
}

/// <summary>The player's position in the spire, and the map points and chests of the current level.</summary>
public sealed class SpireModel : InvalidatableModel, ISpireGetter, ISpireSetter
{
    private readonly Dictionary<string, string> spireItems = [];
    private List<ISpireMapPoint> points = [];
    private List<ISpireMysteryChest> chests = [];

    public string? SubType { get; private set; }

    public string MapId { get; private set; } = "";

    public int Level { get; private set; }

    public int LastCompletedPointId { get; private set; }

    public RemainingTime GateRemainingTime { get; private set; } = RemainingTime.ZERO;

    public int GateTotalTime { get; private set; }

    public SpireState SpireState { get; private set; } = SpireState.None;

    public SeasonalEventPointsArchive? PointsArchive { get; private set; }

    public IReadOnlyList<ISpireMapPoint> GetSpireMapPoints() => points;

    public ISpireMapPoint? GetSpireMapPoint(int id) => points.Find(point => point.Id == id);

    public IReadOnlyList<ISpireMysteryChest> GetSpireMysteryChests() => chests;

    public ISpireMysteryChest? GetSpireMysteryChest(int chestLocationId) =>
        chests.Find(chest => chest.ChestLocationId == chestLocationId);

    public string? GetSpireItem(string subType) => spireItems.GetValueOrDefault(subType);

    public void SetSubType(string subType) => SubType = subType;

    public void SetMapData(string mapId, int level, int lastCompletedPointId)
    {
        MapId = mapId;
        Level = level;
        LastCompletedPointId = lastCompletedPointId;
    }

    public void SetGateData(int remainingSeconds, int totalSeconds)
    {
        GateRemainingTime = RemainingTime.CreateRemainingTimeFor(remainingSeconds);
        GateTotalTime = totalSeconds;
    }

    public void SetSpireState(SpireState state) => SpireState = state;

    public void SetSpireMapPoints(IEnumerable<ISpireMapPoint> points) => this.points = [.. points];

    public void SetSpireMysteryChests(IEnumerable<ISpireMysteryChest> chests) => this.chests = [.. chests];

    public void SetPointsArchive(SeasonalEventPointsArchive archive) => PointsArchive = archive;

    public void AddSpireItem(string subType, string itemId) => spireItems.TryAdd(subType, itemId);

    public override void Invalidate()
    {
        SubType = null;
        SetMapData("", 0, 0);
        SetGateData(0, 0);
        SpireState = SpireState.None;
        PointsArchive = null;
        points = [];
        chests = [];
        spireItems.Clear();
    }
}
