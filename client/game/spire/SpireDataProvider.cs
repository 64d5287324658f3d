using Tessary.Client.Game.Events.Calendar;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.WorldMap.Encounters;

namespace Tessary.Client.Game.Spire;

/// <summary>The player's climb. Without a running spire there are no levels, and asking for them is reported.</summary>
public interface ISpireDataProvider
{
    string GetCurrentLevelName();

    SpireState GetSpireState();

    /// <summary>
    /// Whether there is a spire to enter. The server's word of it may come before the player has seen its introduction, and its
    /// end later than the event's.
    /// </summary>
    bool IsOpen();

    /// <summary>The point that the player is at, if any.</summary>
    ISpireMapPoint? GetActiveSpirePoint();

    /// <summary>From the lowest up.</summary>
    IReadOnlyCollection<ISpireLevelConfig> GetLevelConfigs();

    ISpireMapPointConfig? GetSpireMapPointConfig(int id);

    IReadOnlyList<ISpireMapPointConfig> GetSpireMapPointConfigs();

    ISpireMapPoint? GetSpireMapPoint(int id);

    SpireGateState GetSpireGateState(int id);

    RemainingTime GetGateRemainingTime();

    /// <summary>Seconds.</summary>
    int GetTotalGateTime();

    /// <summary>The points that lie ahead of that one.</summary>
    IReadOnlyList<int> GetNextWaypointIds(int currentId);

    /// <summary>Whether the encounter at the active point is known, if there is one.</summary>
    bool HasEncounterData();

    ISpireMapPointConfig? GetFinalEncounterConfig();

    /// <summary>The last point, once the whole level is done and if it ends in an encounter.</summary>
    ISpireMapPoint? GetFinalEncounterPoint();

    bool IsFinalEncounter(ISpireMapPoint point);

    IReadOnlyList<ISpireMysteryChest> GetAllMysteryChests();

    ISpireMysteryChest? GetSpireMysteryChest(int chestLocationId);

    ISpireMysteryChest? GetFirstAvailableMysteryChest();

    int GetAvailableMysteryChestCount();

    /// <summary>Names the pictures and the layout of the current level.</summary>
    string GetAssetId();

    ISeasonalEvent? GetSpireEventWithErrorTracking();

    SeasonalEventPointsArchive? GetPointsArchive();

    /// <summary>The item that announces a spire that has just begun, or is running.</summary>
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
