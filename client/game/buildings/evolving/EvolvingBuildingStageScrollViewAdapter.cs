/*
 * Connects the recycling list to the stage cards: InstantiateObject creates a row through the
 * container, and SetViewData passes an entry to the card's Setup.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Buildings.Evolving;

public sealed class EvolvingBuildingStageScrollViewAdapter(
    Template template, List<EvolvingBuildingStageViewData> data, Container container)
    : AbstractTemplateBasedViewAdapter<EvolvingBuildingStageViewData, EvolvingBuildingStageView>(template, data)
{
    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(EvolvingBuildingStageView view, EvolvingBuildingStageViewData data) => view.Setup(data);
}
