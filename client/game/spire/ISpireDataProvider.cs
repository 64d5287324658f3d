using Tessary.Client.Game.Events;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Inventory;

namespace Tessary.Client.Game.Spire;

/// <summary>The player's climb. Without a running spire there are no levels, and asking for them is reported.</summary>
public interface ISpireDataProvider
{
    string GetCurrentLevelName();

    SpireState GetSpireState();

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

    /// <summary>What announces a spire that has just begun, or runs.</summary>
    IItemConfig? GetSpireItem();
}
