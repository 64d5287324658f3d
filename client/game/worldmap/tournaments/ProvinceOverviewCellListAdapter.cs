/*
 * Feeds a list with province records, giving each row a ProvinceOverviewCell that is filled
 * through UpdateView.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.WorldMap.Tournaments;

public sealed class ProvinceOverviewCellListAdapter(Template template, IEnumerable<ProvinceOverviewCellData> provinces, Container container)
    : AbstractTemplateBasedViewAdapter<ProvinceOverviewCellData, ProvinceOverviewCell>(template, provinces)
{
    protected override void SetViewData(ProvinceOverviewCell view, ProvinceOverviewCellData data) => view.UpdateView(data);

    /// <summary>
    /// The cell has injected fields, so the row is made by the container and not by the template
    /// itself.
    /// </summary>
    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate);
}
