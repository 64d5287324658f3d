using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class GoldMineProvinceView : ProvinceView<IGoldMineProvince, WorldMapGoldMineTimerInfoView>
{
    public const string ViewTemplate = "WorldMapGoldMineProvinceTemplate";

    // The mines on the map do not all look the same.
    private static readonly string[] Looks = ["", "_b", "_c"];

    [Wired] private readonly Node fullSign = null!;

    public override string TemplateName => ViewTemplate;

    protected override string PanelName => "WorldMapInfoGoldMine";

    protected override bool NeedsPanel => !Province.IsReadyToCollect;

    public override void Show(IGoldMineProvince province, WorldMapViewData panelParents)
    {
        base.Show(province, panelParents);
        fullSign.SetActive(province.IsReadyToCollect);
    }

    protected override string GetTileName() =>
        (Province.IsReadyToCollect ? CellTypeHelper.GOLDMINE_SCOUTED : CellTypeHelper.GOLDMINE_COLLECTED)
        + Looks[MathUtils.Mod(Province.CellPosition.Q + Province.CellPosition.R, Looks.Length)];

    protected override void FillPanel(WorldMapGoldMineTimerInfoView panel) => panel.UpdateTime(Province.RemainingTime);
}
