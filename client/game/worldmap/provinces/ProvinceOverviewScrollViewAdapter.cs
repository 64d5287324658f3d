/*
 * Connects the province list to its recycled rows: InstantiateObject creates a row through the
 * container, and SetViewData binds it to a province, passing on the shared tap handler.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.WorldMap.Provinces;

public sealed class ProvinceOverviewScrollViewAdapter(
    Template template, IEnumerable<IWorldMapProvince> provinces, Action<IWorldMapProvince> onTap, Container container)
    : AbstractTemplateBasedViewAdapter<IWorldMapProvince, ProvinceOverviewRowMediator>(template, provinces)
{
    protected override void SetViewData(ProvinceOverviewRowMediator view, IWorldMapProvince data) => view.Setup(data, onTap);

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate);
}
