/*
 * Draws a gold mine in one of two states. A mine that is ready shows its full sign and no panel,
 * and any other shows a panel that counts down the remaining time. Tile, sign and panel are chosen
 * in Show.
 */
using Tessary.Client.Game.WorldMap.Provinces;

namespace Tessary.Client.Game.WorldMap.Map;

public sealed class GoldMineProvinceView : ProvinceView<IGoldMineProvince, WorldMapGoldMineTimerInfoView>
{
    public const string ViewTemplate = "WorldMapGoldMineProvinceTemplate";

    [Wired] private readonly Node fullSign = null!;

    public override string TemplateName => ViewTemplate;

    protected override string PanelName => "WorldMapInfoGoldMine";

    protected override bool NeedsPanel => !Province.IsReadyToCollect;

    public override void Show(IGoldMineProvince province, WorldMapViewData panelParents)
    {
        base.Show(province, panelParents);
        // Set in both directions, since a pooled view may still carry the sign of the mine it
        // showed before.
        fullSign.SetActive(province.IsReadyToCollect);
    }

    protected override string GetTileName() =>
        Province.IsReadyToCollect ? CellTypeHelper.GOLDMINE_SCOUTED : CellTypeHelper.GOLDMINE_COLLECTED;

    protected override void FillPanel(WorldMapGoldMineTimerInfoView panel) => panel.UpdateTime(Province.RemainingTime);
}
