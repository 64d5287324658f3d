using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire;

/// <summary>The player's progress in the spire. Asking for its levels while no spire is running logs an error.</summary>
public interface ISpireDataProvider
{
    string GetCurrentLevelName();

    SpireState GetSpireState();

    /// <summary>Whether the spire is running and the player has seen its announcement.</summary>
    bool IsOpen();

    /// <summary>The map point that the player must complete next, if there is one.</summary>
    ISpireMapPoint? GetActiveSpirePoint();

    /// <summary>The levels of the running spire, from the lowest to the highest.</summary>
    IReadOnlyCollection<ISpireLevelConfig> GetLevelConfigs();

    ISpireMapPointConfig? GetSpireMapPointConfig(int id);

    IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointConfigs();

    ISpireMapPoint? GetSpireMapPoint(int id);

    SpireGateState GetSpireGateState(int id);

    RemainingTime GetGateRemainingTime();

    /// <summary>The gate's whole waiting time in seconds.</summary>
    int GetTotalGateTime();

    /// <summary>The ids of the next points that are connected to the given point.</summary>
    IReadOnlyList<int> GetNextWaypointIds(int currentId);

    /// <summary>Whether the encounter at the active point is loaded. Also true if there is none, for example at a gate.</summary>
    bool HasEncounterData();

    ISpireMapPointConfig? GetFinalEncounterConfig();

    /// <summary>The last point of the current level. Returns null if the level is not completed, or ends with a gate.</summary>
    ISpireMapPoint? GetFinalEncounterPoint();

    bool IsFinalEncounter(ISpireMapPoint point);

    IReadOnlyList<ISpireMysteryChest> GetAllMysteryChests();

    ISpireMysteryChest? GetSpireMysteryChest(int chestLocationId);

    ISpireMysteryChest? GetFirstAvailableMysteryChest();

    int GetAvailableMysteryChestCount();

    /// <summary>The name under which the pictures and the layout of the current level are stored.</summary>
    string GetAssetId();

    ISeasonalEvent? GetSpireEventWithErrorTracking();

    SeasonalEventPointsArchive? GetPointsArchive();

    /// <summary>The item shown in the window that announces the spire. Null if no spire is running.</summary>
    IItemConfig? GetSpireItem();
}

public sealed class SpireDataProvider(
    ISpireGetter model,
    ISpireMapPointModelGetter points,
    ISpireMapLevelModelGetter levels,
    ISeasonalEventsModelDataProvider events,
    IEncountersModelDataProvider encounters,
    IItemConfigDataProvider items) : ISpireDataProvider
{
    private static readonly string[] BegunStates = [SeasonalEventState.NEW, SeasonalEventState.RUNNING];

    private ISpireLevelConfig? CurrentLevel =>
        (model.SubType is { } subType ? levels.GetLevelsForMap(subType) : GetLevelConfigs())
        .FirstOrDefault(level => level.Level == model.Level);

    public string GetCurrentLevelName()
    {
        if (CurrentLevel is { } level)
            return level.Name;
        ErrorTracking.RecordException("NoLevelDefined", $"There was no data provided for spire level {model.Level}");
        return "";
    }

    public SpireState GetSpireState() => model.SpireState;

    public bool IsOpen() => model.SpireState.IsSpireRunning() && events.IsSeasonalEventActiveByType(SeasonalEventType.SPIRE);

    public ISpireMapPoint? GetActiveSpirePoint() => model.GetSpireMapPoints().FirstOrDefault(
        static point => point.StatePointState is not (SpirePointState.Unavailable or SpirePointState.Completed));

    public IReadOnlyCollection<ISpireLevelConfig> GetLevelConfigs() =>
        GetSpireEventWithErrorTracking() is { } running ? levels.GetLevelsForMap(running.SubType) : [];

    public ISpireMapPointConfig? GetSpireMapPointConfig(int id) =>
        GetSpireMapPointConfigs().FirstOrDefault(point => point.Id == id);

    public IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointConfigs() => points.GetSpireMapPointByMapId(model.MapId);

    public ISpireMapPoint? GetSpireMapPoint(int id) => model.GetSpireMapPoint(id);

    public SpireGateState GetSpireGateState(int id) => model.GetSpireMapPoint(id)?.StatePointState switch
    {
        null => SpireGateState.Invalid,
        SpirePointState.Completed => SpireGateState.Completed,
        SpirePointState.Available => model.GateRemainingTime.IsOver() ? SpireGateState.Open : SpireGateState.Active,
        _ => SpireGateState.Inactive,
    };

    public RemainingTime GetGateRemainingTime() => model.GateRemainingTime;

    public int GetTotalGateTime() => model.GateTotalTime;

    public IReadOnlyList<int> GetNextWaypointIds(int currentId) =>
        [.. (GetSpireMapPointConfig(currentId)?.Connections ?? []).Where(id => id > currentId)];

    public bool HasEncounterData() => GetActiveSpirePoint() is not { Id: var active }
        || GetSpireMapPointConfig(active) is null or { Type: SpireMapPointType.Gate }
        || encounters.SpireEncounter?.Index == active;

    public ISpireMapPointConfig? GetFinalEncounterConfig() =>
        GetSpireMapPointConfigs().LastOrDefault(static point => point.Type == SpireMapPointType.Encounter);

    public ISpireMapPoint? GetFinalEncounterPoint() =>
        model.GetSpireMapPoints() is [.., var last] && IsFinalEncounter(last) ? last : null;

    public bool IsFinalEncounter(ISpireMapPoint point) =>
        GetActiveSpirePoint() is null && GetFinalEncounterConfig()?.Id == point.Id;

    public IReadOnlyList<ISpireMysteryChest> GetAllMysteryChests() => model.GetSpireMysteryChests();

    public ISpireMysteryChest? GetSpireMysteryChest(int chestLocationId) => model.GetSpireMysteryChest(chestLocationId);

    public ISpireMysteryChest? GetFirstAvailableMysteryChest() => model.GetSpireMysteryChests().FirstOrDefault();

    public int GetAvailableMysteryChestCount() => model.GetSpireMysteryChests().Count;

    public string GetAssetId() => CurrentLevel?.AssetId ?? "";

    public ISeasonalEvent? GetSpireEventWithErrorTracking()
    {
        var running = events.GetActiveSeasonalEventByType(SeasonalEventType.SPIRE);
        if (running is null)
            ErrorTracking.RecordException(
                "SpireEventInactiveException", "Attempting to access spire configs while it's inactive.");
        return running;
    }

    public SeasonalEventPointsArchive? GetPointsArchive() => model.PointsArchive;

    public IItemConfig? GetSpireItem()
    {
        if (events.GetSeasonalEventByTypeAndStates(SeasonalEventType.SPIRE, BegunStates) is not { SubType: var subType })
            return null;
        if (model.GetSpireItem(subType) is { } item)
            return items.GetItemConfig(item);
        ErrorTracking.RecordException("SpireItemNotFound", $"Spire item for spire event '{subType}' was not found.");
        return null;
    }
}
