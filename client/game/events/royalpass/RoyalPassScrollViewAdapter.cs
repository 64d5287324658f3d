/*
 * Connects the list of prize steps to its column views: it creates a node from the row template
 * through the container, and fills the view with the step set for its position.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Events.RoyalPass;

public sealed class RoyalPassScrollViewAdapter(Template template, IEnumerable<RoyalPassPrizeStepSet> steps, Container container)
    : AbstractTemplatesBasedViewAdapter<RoyalPassPrizeStepSet, RoyalPassPrizeStepSetMediator>([template], steps)
{
    /// <summary>
    /// There is just one template, so its index is 0 for all positions.
    /// </summary>
    public override int GetViewTypeAtPosition(int itemIndex) => 0;

    protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

    protected override void SetViewData(RoyalPassPrizeStepSetMediator view, RoyalPassPrizeStepSet data) => view.Setup(data);
}
