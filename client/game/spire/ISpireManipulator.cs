using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Spire;

[Unbuilt]
public interface ISpireManipulator
{
    void AddSpireCrystal(string mapId, List<CrystalVO> crystals);

    void AddSpireItem(string subType, string itemId);

    void AddMapLevels(List<SpireMapLevelVO> levels);

    void AddMapPoint(SpireMapPointVO point);
}
