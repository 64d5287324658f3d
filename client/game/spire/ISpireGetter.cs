using Tessary.Client.Game.Fellowships.Perks;

namespace Tessary.Client.Game.Spire;

public interface ISpireGetter
{
    string MapId { get; }

    int Level { get; }

    /// <summary>0 as long as none of the level is done.</summary>
    int LastCompletedPointId { get; }

    RemainingTime GateRemainingTime { get; }

    /// <summary>Seconds.</summary>
    int GateTotalTime { get; }

    SpireState SpireState { get; }

    SeasonalEventPointsArchive? PointsArchive { get; }

    /// <summary>Of the player's level, in their order.</summary>
    IReadOnlyList<ISpireMapPoint> GetSpireMapPoints();

    ISpireMapPoint? GetSpireMapPoint(int id);

    IReadOnlyList<ISpireMysteryChest> GetSpireMysteryChests();

    ISpireMysteryChest? GetSpireMysteryChest(int chestLocationId);

    /// <summary>The id of the item that announces the spire of that subtype.</summary>
    string? GetSpireItem(string subType);
}
