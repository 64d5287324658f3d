/*
 * Shows the contributions of a research phase as a list of rows. The first UpdateView creates the
 * adapter with its data and hands it to the list; later calls only replace the data inside the
 * same adapter.
 */
using Tessary.Client.Engine.Ui.Lists;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

public sealed class AncientWonderContributorsListMediator : Component
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template rowTemplate = null!;

    [Inject] private readonly Container container = null!;

    private AncientWonderContributionScrollViewAdapter? adapter;

    /// <summary>
    /// Needs a phase that is not null, because its contributions are read on both paths.
    /// </summary>
    public void UpdateView(IResearchPhase phase)
    {
        if (adapter is null)
            list.SetAdapter(
                adapter = new AncientWonderContributionScrollViewAdapter(rowTemplate, phase.Contributions, container));
        else
            adapter.UpdateData(phase.Contributions);
    }

    private sealed class AncientWonderContributionScrollViewAdapter(
        Template template, IEnumerable<IResearchContribution> data, Container container)
        : AbstractTemplateBasedViewAdapter<IResearchContribution, AncientWonderContributorRowView>(template, data)
    {
        /// <summary>
        /// Creates the row through the container, because the row view has injected fields that
        /// Setup uses.
        /// </summary>
        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        protected override void SetViewData(AncientWonderContributorRowView view, IResearchContribution data) => view.Setup(data);
    }
}
