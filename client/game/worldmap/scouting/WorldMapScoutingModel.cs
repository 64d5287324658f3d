using Tessary.Api.Records;
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Scouting;

public interface IWorldMapScoutingModelGetters
{
    /// <summary>In the server's order.</summary>
    IReadOnlyList<IScoutableProvince> ScoutableProvinceList { get; }

    IScoutData? ScoutData { get; }

    bool IsScouting { get; }

    IScoutableProvince? GetProvinceAt(OffsetCoordinate cellPosition);
}

public interface IWorldMapScoutingModelSetters
{
    /// <param name="vo">Null if no scout is on its way.</param>
    void UpdateScoutData(ScoutVO? vo);

    void UpdateScoutableProvinces(List<ScoutProvinceVO> provinces);
}

public sealed class WorldMapScoutingModel(
    WorldMapScoutingModelUpdateSignal.Trigger provincesUpdated, WorldMapCurrentScoutUpdateSignal.Trigger scoutUpdated)
    : InvalidatableModel, IWorldMapScoutingModelGetters, IWorldMapScoutingModelSetters
{
    private readonly Dictionary<OffsetCoordinate, IScoutableProvince> byCell = [];
    private ScoutData? currentScoutData;

    public IReadOnlyList<IScoutableProvince> ScoutableProvinceList { get; private set; } = [];

    public IScoutData? ScoutData => currentScoutData;

    public bool IsScouting => currentScoutData is not null;

    public IScoutableProvince? GetProvinceAt(OffsetCoordinate cellPosition) => byCell.GetValueOrDefault(cellPosition);

    public void UpdateScoutData(ScoutVO? vo)
    {
        if (vo is null)
            currentScoutData = null;
        else if (currentScoutData?.CellPosition == new OffsetCoordinate(vo.destination.r, vo.destination.q))
            currentScoutData.UpdateWithVO(vo);
        else
            currentScoutData = new ScoutData(vo);
        scoutUpdated.Fire(currentScoutData);
    }

    public void UpdateScoutableProvinces(List<ScoutProvinceVO> provinces)
    {
        ScoutableProvinceList = [.. provinces.Select(vo => new ScoutableProvince(vo))];
        byCell.Clear();
        foreach (var province in ScoutableProvinceList)
            byCell[province.CellPosition] = province;
        provincesUpdated.Fire(ScoutableProvinceList);
    }

    public override void Invalidate()
    {
        byCell.Clear();
        ScoutableProvinceList = [];
        currentScoutData = null;
    }
}
