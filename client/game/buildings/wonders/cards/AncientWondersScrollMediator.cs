/*
 * Fills a recycling list with one card for each wonder from GetAncientWonders. The adapter creates
 * rows from the card template and hands each row its config through Setup.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Configs;

namespace Tessary.Client.Game.Buildings.Wonders.Cards;

/// <summary>The list of all wonders that the player has or can get.</summary>
public sealed class AncientWondersScrollMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Template ancientWonderCardTemplate = null!;

    [Inject] private readonly IAncientWondersDataProvider wonders = null!;

    /// <summary>
    /// The wonders are read when the UI is set up. Later changes to a wonder reach its card through
    /// the card's own signals, not through this list.
    /// </summary>
    protected override void SetupUI() =>
        list.SetAdapter(new AncientWondersScrollViewAdapter(ancientWonderCardTemplate, wonders.GetAncientWonders(), Container));

    private sealed class AncientWondersScrollViewAdapter(
        Template template, IEnumerable<ICityEntityConfig> data, Container container)
        : AbstractTemplateBasedViewAdapter<ICityEntityConfig, AncientWonderCardMediator>(template, data)
    {
        /// <summary>
        /// Created through the container, because the card and its parts rely on injected members.
        /// </summary>
        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        /// <summary>
        /// A recycled card may have shown another wonder before; Setup replaces the phase and
        /// config in all its parts.
        /// </summary>
        protected override void SetViewData(AncientWonderCardMediator view, ICityEntityConfig data) => view.Setup(data);
    }
}
