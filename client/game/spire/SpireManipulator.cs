using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Rewards.Conversion;

namespace Tessary.Client.Game.Spire;

/// <summary>Takes in what the server says about the spire, and tells what has come of it.</summary>
public sealed class SpireManipulator(
    ISpireGetter spire,
    ISpireSetter model,
    ISpireMapPointModelGetter points,
    ISpireMapPointModelSetter pointModel,
    ISpireMapLevelModelSetter levelModel,
    ISpireCrystalSetModelSetter crystalModel,
    IDefaultRewardVOConverter rewards,
    SpireMapUpdatedSignal.Trigger mapUpdated,
    SpireDataUpdatedSignal.Trigger dataUpdated,
    SpireMysteryChestsChangedSignal.Trigger chestsChanged,
    NewSpireMysteryChestSpawnedSignal.Trigger chestSpawned,
    SpireGateOpenedSignal.Trigger gateOpened,
    SpirePointsArchiveUpdatedSignal.Trigger archiveUpdated) : ISpireManipulator
{
    public void SetSpireData(SpireVO vo)
    {
        var (lastPoint, isSameMap) = (spire.LastCompletedPointId, spire.MapId == vo.mapId);
        model.SetMapData(vo.mapId, vo.level, vo.lastCompletedPointId);
        model.SetGateData(vo.gateRemainingTime, vo.gateTotalTime);
        var configs = points.GetSpireMapPointByMapId(vo.mapId);
        model.SetSpireMapPoints(configs.Select(config => new SpireMapPoint(config.Id, StateOf(config.Id))));
        SetMysteryChests(vo.mysteryChests ?? []);
        dataUpdated.Fire();
        if (!isSameMap)
            mapUpdated.Fire();
        if (vo.lastCompletedPointId == 0 || (vo.lastCompletedPointId != lastPoint && IsGate(vo.lastCompletedPointId)))
            gateOpened.Fire();

        SpirePointState StateOf(int id) => vo.points?.Find(point => point.pointId == id) is { } sent
            ? SpireMapPoint.FromString(sent.state)
            : SpirePointState.Unavailable;

        bool IsGate(int id) => configs.FirstOrDefault(config => config.Id == id)?.Type == SpireMapPointType.Gate;
    }

    public void SetSpireState(SpireStateVO vo) => model.SetSpireState(new SpireState(vo));

    public void SetArchivePoints(SeasonalEventPointsArchiveVO vo)
    {
        model.SetPointsArchive(new SeasonalEventPointsArchive(vo));
        archiveUpdated.Fire();
    }

    public void AddMapLevels(List<SpireMapLevelVO> levels) => levels.ForEach(level => levelModel.AddSpireLevel(new SpireLevelConfig(level)));

    public void AddMapPoint(SpireMapPointVO point) => pointModel.AddSpireMapPointConfig(new SpireMapPointConfig(point));

    public void AddSpireItem(string subType, string itemId) => model.AddSpireItem(subType, itemId);

    public void AddSpireCrystal(string mapId, List<CrystalVO> crystals) => crystalModel.AddSpireCrystalSet(
        mapId,
        crystals.Select((crystal, index) => new SpireCrystalConfig(
            index, crystal.level, crystal.pointId, crystal.orbsNeeded,
            crystal.orbsNeeded - (index > 0 ? crystals[index - 1].orbsNeeded : 0), crystal.guildXP,
            rewards.ConvertRewards(crystal.rewards))));

    private void SetMysteryChests(List<SpireMysteryChestVO> sent)
    {
        var before = spire.GetSpireMysteryChests();
        List<ISpireMysteryChest> now = [.. sent.DistinctBy(chest => chest.chestLocationId).Select(chest => new SpireMysteryChest(chest))];
        model.SetSpireMysteryChests(now);
        if (now.Count > before.Count)
            chestSpawned.Fire();
        if (!now.ToHashSet().SetEquals(before))
            chestsChanged.Fire();
    }
}
