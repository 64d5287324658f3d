/*
 * Takes in server records for the spire: the player's climb, its state and archive, and the
 * definitions of crystals, items, levels and points.
 */
using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire;

public interface ISpireManipulator
{
    void SetSpireData(SpireVO vo);

    void SetSpireState(SpireStateVO vo);

    void SetArchivePoints(SeasonalEventPointsArchiveVO vo);

    void AddSpireCrystal(string mapId, List<CrystalVO> crystals);

    void AddSpireItem(string subType, string itemId);

    void AddMapLevels(List<SpireMapLevelVO> levels);

    void AddMapPoint(SpireMapPointVO point);
}
