/*
 * Requests the contributions when the content is set up and again when resources change, and draws
 * them when ContributionsUpdatedSignal arrives. A click on a row's button remembers the
 * contribution and asks for the owner's wonders; when the help model then changes, OpenWonder
 * opens the window of the remembered wonder. The remembered contribution links these two steps and
 * keeps the spinner visible in between. A click on the row itself opens a tooltip about the owner.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Wonders.Help;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.BasicValues;
using Tessary.Client.Game.Social.Contexts;

namespace Tessary.Client.Game.Buildings.Wonders.Panel;

/// <summary>Lists the other players' wonders that the player has helped with, each with a button to help again.</summary>
public sealed class AncientWonderContributionsMediator : AbstractContent
{
    /// <summary>
    /// Applied only while the list is full, the state in which the limit notice can appear.
    /// </summary>
    private const int END_PADDING = 175;

    [Wired] private readonly Template listEntryTemplate = null!;
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly Node noContributionsObject = null!, contributionsLimitObject = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;
    [Wired] private readonly PlayerContextTooltip ownerTooltip = null!;

    [Inject] private readonly ICityEntityConfigsModelDataProvider configs = null!;
    [Inject] private readonly IBasicValuesModelDataProvider basicValues = null!;
    [Inject] private readonly RequestContributionsCommand requestContributions = null!;
    [Inject] private readonly DisplayOtherPlayersAWCommand displayWonders = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly OpenPlayerContextTooltipCommand openTooltip = null!;

    /// <summary>
    /// Set from the click on a help button until the other player's data arrives or the request is
    /// given up. Null means that no wonder is waiting to be opened.
    /// </summary>
    private IAwContribution? ancientWonderContribution;
    private AncientWonderContributionViewAdapter? adapter;
    private bool isFull;

    /// <summary>
    /// Runs when the scroll position changes. The notice needs both a full list and a vertical
    /// position of 0 or less.
    /// </summary>
    protected override void OnStart() => list.Node.Require<ScrollView>().ValueChanged += position =>
        contributionsLimitObject.SetActive(isFull && position.Y <= 0);

    protected override void SetupUI()
    {
        // Shows the spinner only until the first list has arrived. Later requests leave the
        // present list usable while they run.
        if (adapter is null)
            spinner.Show();
        Attempt(requestContributions.Execute, spinner.Hide);
    }

    [Inject]
    private void Initialize(
        ContributionsUpdatedSignal contributionsUpdated, AwHelpOtherPlayerModelChangedSignal helpChanged,
        ResourcesUpdateSignal resourcesUpdated)
    {
        Subscribe(contributionsUpdated, Show);
        // The help model can also change for reasons that have nothing to do with this list, so
        // OpenWonder does nothing unless a contribution is waiting.
        Subscribe(helpChanged, _ => OpenWonder());
        Subscribe(resourcesUpdated, _ =>
        {
            // Without a parent mediator, a resource change causes no request.
            if (ParentMediator is not null)
                SetupUI();
        });
    }

    private void Show(IReadOnlyList<IAwContribution> contributions)
    {
        // A new list can arrive while a clicked wonder is still loading. The spinner then stays
        // until OpenWonder or the fallback in HelpAgain hides it.
        if (ancientWonderContribution is null)
            spinner.Hide();
        // Reaching the limit already counts as full: with a limit of 50, 50 entries are full and
        // 49 are not.
        isFull = contributions.Count >= basicValues.GetContributionsOverviewLimit();
        list.SetEndPadding(isFull ? END_PADDING : 0);
        if (adapter is null)
            list.SetAdapter(
                adapter = new AncientWonderContributionViewAdapter(
                    listEntryTemplate, contributions, Container, HelpAgain, ShowOwner));
        else
            adapter.UpdateData(contributions);
        noContributionsObject.SetActive(contributions.Count == 0);
    }

    private void HelpAgain(IAwContribution contribution)
    {
        // Stored before the request starts, because OpenWonder ignores a model change while this
        // is null.
        ancientWonderContribution = contribution;
        spinner.Show();
        // The second callback resets the choice and the spinner together. A choice left behind
        // would open its window at some later model change.
        Attempt(() => displayWonders.Execute(contribution.Owner.Id), () =>
        {
            ancientWonderContribution = null;
            spinner.Hide();
        });
    }

    private void ShowOwner(IAwContribution contribution, Node row) =>
        openTooltip.Execute(new(ownerTooltip, contribution.Owner.GuildInfo, contribution.Owner, row));

    private void OpenWonder()
    {
        if (ancientWonderContribution is not { } chosen)
            return;
        // Forgets the chosen wonder. Otherwise, its window would open again the next time the other player's data changes.
        ancientWonderContribution = null;
        spinner.Hide();
        // If the wonder's id has no config, no window opens.
        if (configs.GetCityEntityConfigForEntityId(chosen.AncientWonderId) is { } config)
            openDialog.Execute(DialogConstants.CityEntityOtherAncientWonder, config);
    }

    private sealed class AncientWonderContributionViewAdapter(
        Template template, IEnumerable<IAwContribution> data, Container container, Action<IAwContribution> onClick,
        Action<IAwContribution, Node> onRowClick)
        : AbstractTemplateBasedViewAdapter<IAwContribution, AncientWonderContributionListEntryView>(template, data)
    {
        protected override Node InstantiateObject(Template rowTemplate, int viewType) => container.Instantiate(rowTemplate, null);

        protected override void SetViewData(AncientWonderContributionListEntryView view, IAwContribution data) =>
            view.Setup(data, onClick, onRowClick);
    }
}
