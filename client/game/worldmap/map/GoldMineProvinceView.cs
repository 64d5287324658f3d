using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class GoldMineProvinceView : ProvinceView<IGoldMineProvince, WorldMapGoldMineTimerInfoView>
{
    public const string TEMPLATE = "WorldMapGoldMineProvinceTemplate";

    public override string TemplateName => TEMPLATE;

    protected override string PanelName => "WorldMapInfoGoldMine";

    protected override bool NeedsPanel => !Province.IsReadyToCollect;

    protected override string GetTileName() =>
        Province.IsReadyToCollect ? CellTypeHelper.GOLDMINE_SCOUTED : CellTypeHelper.GOLDMINE_COLLECTED;

    protected override void FillPanel(WorldMapGoldMineTimerInfoView panel) => panel.UpdateTime(Province.RemainingTime);
}
