using Tessary.Api.Records;
using Tessary.Client.Game.Fellowships.Perks;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Spire.Chests;
using Tessary.Client.Game.Spire.Map;
using Tessary.Client.Game.Spire.Progress;

namespace Tessary.Client.Game.Spire;

/// <summary>
/// A goal in the spire. The fellowship reaches it by collecting orbs, and each member who has won enough encounters gets the
/// reward.
/// </summary>
public interface ISpireCrystalConfig
{
    /// <summary>The crystal's position among the crystals of all levels, starting with 0.</summary>
    int Index { get; }

    int Level { get; }

    /// <summary>The total number of orbs that the fellowship must have collected.</summary>
    int OrbsNeeded { get; }

    /// <summary>The id of the point where the crystal stands on the spire level's map.</summary>
    int PointId { get; }

    IReadOnlyList<IReward> Rewards { get; }

    /// <summary>How many more orbs this crystal needs than the previous one.</summary>
    int OrbsDelta { get; }

    /// <summary>The total number of encounters that the player must have won.</summary>
    int PlayerProgressNeeded { get; }

    int GuildXp { get; }
}

public sealed record SpireCrystalConfig(
    int Index, int Level, int PointId, int OrbsNeeded, int OrbsDelta, int GuildXp, IReadOnlyList<IReward> Rewards)
    : ISpireCrystalConfig
{
    public int PlayerProgressNeeded => SpireConstants.ENCOUNTERS_PER_CRYSTAL * (Index + 1);
}

public interface ISpireLevelConfig
{
    /// <summary>The subtype of the spire event. All levels of the same event share this id.</summary>
    string Id { get; }

    string MapId { get; }

    int Level { get; }

    string Name { get; }

    /// <summary>The name under which the pictures and the layout of the level are stored.</summary>
    string AssetId { get; }
}

public sealed record SpireLevelConfig(string Id, string MapId, int Level, string Name) : ISpireLevelConfig
{
    public SpireLevelConfig(SpireMapLevelVO vo) : this(vo.id, vo.mapId, vo.level, vo.name)
    {
    }

    public string AssetId => SpireConstants.LEVEL_CONFIG_ASSET_ID + Level;
}

public interface ISpireMapPoint
{
    int Id { get; }

    SpirePointState StatePointState { get; }
}

public sealed record SpireMapPoint(int Id, SpirePointState StatePointState) : ISpireMapPoint
{
    private static readonly WireNames<SpirePointState> Names = new(
        "UnknownSpirePointState", SpirePointState.Completed,
        ("unavailable", SpirePointState.Unavailable), ("available", SpirePointState.Available),
        ("diplomacy", SpirePointState.Diplomacy), ("battle", SpirePointState.Battle), ("rewarding", SpirePointState.Rewarding),
        ("completed", SpirePointState.Completed));

    public static SpirePointState FromString(string? state) => Names.Read(state);
}

public interface ISpireManipulator
{
    /// <summary>Sets the variant of the running spire, which decides the spire's levels.</summary>
    void SetSubType(string subType);

    void SetSpireData(SpireVO vo);

    void SetSpireState(SpireStateVO vo);

    void SetArchivePoints(SeasonalEventPointsArchiveVO vo);

    void AddSpireCrystal(string mapId, List<CrystalVO> crystals);

    void AddSpireItem(string subType, string itemId);

    void AddMapLevels(List<SpireMapLevelVO> levels);

    void AddMapPoint(SpireMapPointVO point);
}

/// <summary>Stores the server's data about the spire, and fires signals for the changes.</summary>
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
    public void SetSubType(string subType) => model.SetSubType(subType);

    public void SetSpireData(SpireVO vo)
    {
        var lastPoint = spire.LastCompletedPointId;
        var isSameMap = spire.MapId == vo.mapId;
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

    public void AddMapLevels(List<SpireMapLevelVO> levels) =>
        levels.ForEach(level => levelModel.AddSpireLevel(new SpireLevelConfig(level)));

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
        List<ISpireMysteryChest> now = [
            .. sent.DistinctBy(chest => chest.chestLocationId).Select(chest => new SpireMysteryChest(chest))];
        model.SetSpireMysteryChests(now);
        if (now.Count > before.Count)
            chestSpawned.Fire();
        if (!now.ToHashSet().SetEquals(before))
            chestsChanged.Fire();
    }
}
