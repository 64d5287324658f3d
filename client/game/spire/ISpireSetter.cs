/*
 * Forms the write side of the spire's stored state. SpireConfiguration binds it for
 * SpireManipulator only, so changes pass through that class, which fires the matching signals,
 * while others read through ISpireGetter.
 */
using Tessary.Client.Game.Fellowships.Perks;

namespace Tessary.Client.Game.Spire;

public interface ISpireSetter
{
    void SetMapData(string mapId, int level, int lastCompletedPointId);

    void SetGateData(int remainingSeconds, int totalSeconds);

    void SetSpireState(SpireState state);

    void SetSpireMapPoints(IEnumerable<ISpireMapPoint> points);

    void SetSpireMysteryChests(IEnumerable<ISpireMysteryChest> chests);

    void SetPointsArchive(SeasonalEventPointsArchive archive);

    /// <summary>The first of a subtype stays.</summary>
    void AddSpireItem(string subType, string itemId);
}
