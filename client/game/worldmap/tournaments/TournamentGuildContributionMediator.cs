/*
 * Connects the contribution list to the tournament overview and to the tooltips around it.
 * Initialize builds the adapter and shows a loading blocker; each TournamentOverviewUpdatedSignal
 * then hides the blocker and hands the sorted contributors to the adapter. Clicks travel back from
 * a row through the adapter's callback to OnRowClicked, which opens, moves or closes the member
 * menu.
 */
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Engine.Ui.Tooltips.Info;
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Fellowships.Members;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Research.Features;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Resources.Infos;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.WorldMap.Tournaments;

/// <summary>Lists how many points each member has won for the fellowship. A tap on a member opens a menu.</summary>
public sealed class TournamentGuildContributionMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly RecyclerScrollview recyclerScrollview = null!;
    [Wired] private readonly Node loadingBlocker = null!, tournamentGobletHeader = null!;
    [Wired] private readonly Template listSlotTemplate = null!;
    [Wired] private readonly GuildMemberContextTooltip guildMemberContextTooltip = null!;
    /// <summary>
    /// Optional: without it, UpdateContributorsTooltip does nothing.
    /// </summary>
    [Wired] private readonly TextTooltip? tournamentsResearchMissingTooltip;
    [Wired] private readonly DescriptionTooltip gobletTooltip = null!;
    [Wired] private readonly Button gobletIconButton = null!;

    [Inject] private readonly ITournamentProvinceOverviewDataProvider overview = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IFeatureModelDataProvider features = null!;
    [Inject] private readonly IResourceInfoDataProvider resources = null!;

    private TournamentGuildContributionScrollViewAdapter scrollViewAdapter = null!;
    /// <summary>
    /// The member whose menu was opened last. It can stay set after the menu has closed, so
    /// OnRowClicked also checks IsOpen.
    /// </summary>
    private IGuildMember? lastClickedRowGuildMember;

    [Inject]
    private void Initialize(TournamentOverviewUpdatedSignal overviewUpdated)
    {
        // Created with new, so its injected fields are still empty. Container.Inject must run
        // before the scroll view gets the adapter, because binding a row uses those fields.
        scrollViewAdapter = new TournamentGuildContributionScrollViewAdapter(listSlotTemplate, OnRowClicked);
        Container.Inject(scrollViewAdapter);
        recyclerScrollview.SetAdapter(scrollViewAdapter);
        Subscribe(overviewUpdated, OnTournamentOverviewUpdated);
        // Stays up until the first overview signal arrives.
        loadingBlocker.SetActive(true);
        UpdateContributorsTooltip();
        UpdateGobletInfo();
    }

    private void OnTournamentOverviewUpdated()
    {
        loadingBlocker.SetActive(false);
        scrollViewAdapter.UpdateData(overview.GetTournamentContributorsWithArchive());
        UpdateContributorsTooltip();
    }

    private void UpdateContributorsTooltip()
    {
        if (tournamentsResearchMissingTooltip is not { } tooltip)
            return;
        tooltip.SetParam(this._(
            "TOURNAMENTS|Only Fellowship members who have unlocked Tournaments and joined the Fellowship prior to the start of the Tournament are allowed to participate."));
        tooltip.Node.SetActive(features.IsFeatureUnlocked(FeatureId.TOURNAMENTS_TECH));
    }

    private void UpdateGobletInfo()
    {
        // Clears earlier handlers, so that one tap opens the tooltip once even if this method runs
        // again.
        gobletIconButton.RemoveAllListeners();
        tournamentGobletHeader.SetActive(features.IsFeatureUnlocked(FeatureId.CAULDRON));
        gobletIconButton.Clicked += () =>
        {
            // Looked up at the tap. Without a configuration no tooltip opens.
            if (resources.GetResourceConfiguration(ResourceType.TROPHY_GOBLETS) is { } goblets)
                gobletTooltip.ShowTooltip(new DescriptionTooltipParameter(goblets.Name ?? "", goblets.Description ?? ""));
        };
    }

    private void OnRowClicked(IGuildMember? member, Node row)
    {
        // A second tap on the same member closes the menu. If the menu of member A is open, a tap
        // on A closes it and ends here, while a tap on B goes on and moves the menu to B's row.
        if (member is not null && member.Id == lastClickedRowGuildMember?.Id && guildMemberContextTooltip.IsOpen)
        {
            lastClickedRowGuildMember = null;
            guildMemberContextTooltip.HideTooltip();
            return;
        }

        // Closes at once, without animation, because the same tooltip may be shown again at
        // another row just below.
        guildMemberContextTooltip.HideTooltip(forceNonAnimated: true);

        // Players who have left the fellowship are still in the list, but have no menu.
        if (member is null || member.Id == ownPlayer.Id)
            return;
        guildMemberContextTooltip.ShowTooltip(
            new GuildMemberContextParameters(false, false, member, CanBeVisited: true, guildMemberContextTooltip), row);
        lastClickedRowGuildMember = member;
    }
}
