using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Engine.Ui.Lists;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Portraits;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>
/// Lists the applications and invitations of the player's fellowship. Without a fellowship, lists the player's own.
/// </summary>
public sealed class GuildRequestsListMediator : AbstractContent
{
    [Wired] private readonly RecyclerScrollview list = null!;
    [Wired] private readonly List<Template> templates = null!;
    [Wired] private readonly Text infoText = null!, middleHeaderText = null!;
    [Wired] private readonly BlockingSpinner spinner = null!;
    [Wired] private readonly PlayerContextTooltip playerTooltip = null!;
    [Wired] private readonly FellowshipContextTooltip fellowshipTooltip = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly IPortraitAssetProvider portraits = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenPlayerContextTooltipCommand openPlayerTooltip = null!;
    [Inject] private readonly AcceptApplicationCommand acceptApplication = null!;
    [Inject] private readonly RejectApplicationCommand rejectApplication = null!;
    [Inject] private readonly WithdrawApplicationCommand withdrawApplication = null!;
    [Inject] private readonly AcceptInvitationCommand acceptInvitation = null!;
    [Inject] private readonly DisinviteCommand disinvite = null!;
    [Inject] private readonly DeclineInvitationCommand declineInvitation = null!;
    [Inject] private readonly RequestUserMembershipsCommand requestUserMemberships = null!;

    private GuildRequestEntryScrollViewAdapter? adapter;

    private BaseRequestCallback Waiting => new(spinner.Hide, _ => spinner.Hide());

    protected override void SetupUI()
    {
        Refresh();
        if (ownGuild.IsInGuild)
            return;
        spinner.Show();
        requestUserMemberships.Execute(Waiting);
    }

    [Inject]
    private void Initialize(
        OwnGuildChangedSignal guildChanged, MembershipRequestsUpdatedSignal requestsUpdated,
        UserMembershipRequestsUpdatedSignal userRequestsUpdated)
    {
        Subscribe(guildChanged, Refresh);
        Subscribe(requestsUpdated, Refresh);
        Subscribe(userRequestsUpdated, Refresh);
    }

    private void Refresh()
    {
        var guild = ownGuild.GetUsersGuild();
        infoText.Text = guild is not null
            ? this._(
                "GUILDS|Here you can manage all applications and invites. Keep in mind that a Fellowship can only have %d members.",
                OwnGuildModel.MAX_GUILD_MEMBER)
            : this._(
                "GUILDS|You can see your membership requests here. Once you become a member of a Fellowship, all your requests will automatically disappear, and this list will be deleted.");
        middleHeaderText.Text = this._(guild is not null ? "GUILDS|Player" : "GUILDS|Fellowship");
        var requests = guild?.MembershipRequests ?? ownGuild.GetUserMembershipRequests();
        if (adapter is null)
            list.SetAdapter(adapter = new GuildRequestEntryScrollViewAdapter(
                templates, requests, Container, Accept, Reject, settings, portraits, ownGuild, playerTooltip, fellowshipTooltip,
                openPlayerTooltip));
        else
            adapter.UpdateData(requests);
    }

    private void Accept(GuildMembershipRequest request)
    {
        spinner.Show();
        if (ownGuild.IsInGuild)
            acceptApplication.Execute(request.Id, Waiting);
        else
            acceptInvitation.Execute(request.Id, Waiting);
    }

    private void Reject(GuildMembershipRequest request)
    {
        spinner.Show();
        if (ownGuild.IsInGuild && request.IsInvitation)
            disinvite.Execute(request.Id, Waiting);
        else if (ownGuild.IsInGuild)
            rejectApplication.Execute(request.Id, Waiting);
        else if (request.IsInvitation)
            declineInvitation.Execute(request.Id, Waiting);
        else
            withdrawApplication.Execute(request.Id, Waiting);
    }
}
