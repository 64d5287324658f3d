/*
 * Turns commands about the player's fellowship into server requests and passes the replies to
 * IOwnGuildManipulator or GuildEntry. Replies arrive in two ways: requests answered by a plain yes
 * or no go through Ask, which changes local data only after a yes, while replies that carry
 * records are handled by the subscriptions in SubscribeToBus. Permission checks read the current
 * role from IOwnGuildDataProvider before anything is sent. The flag isLeaving links Leave with
 * EndMembership, so that a player who chose to go gets no farewell message.
 */
using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Sends the player's decisions about their fellowship and membership to the server, and applies the answers.</summary>
public sealed class OwnGuildController(
    IOwnGuildManipulator manipulator, IOwnGuildDataProvider guild, IOwnPlayerModelDataProvider ownPlayer, GuildEntry entry,
    OpenDialogCommand openDialog) : QuorController
{
    /// <summary>
    /// Sent with the request for suggestions as the number of players wanted.
    /// </summary>
    private const int SUGGESTED_PLAYERS_AMOUNT = 50;

    /// <summary>
    /// True from the sending of a leave or disband request until its verdict. EndMembership reads
    /// it to tell the player's own choice from a removal by others.
    /// </summary>
    private bool isLeaving;

    /// <summary>
    /// Sends nothing without a fellowship. The reply comes back through the
    /// ResponseGuildServiceGetGuild subscription.
    /// </summary>
    public void RefreshOwnGuild()
    {
        if (guild.GetUsersGuild() is { } own)
            MessageBus.SendBackendMessage(new RequestGuildServiceGetGuild(own.Id));
    }

    public void DisbandOwnGuild()
    {
        if (guild.HasPermission(GuildPermission.DISBAND_GUILD))
            Leave(new RequestGuildServiceDisbandGuild());
    }

    /// <summary>
    /// The condition is the opposite of the one in DisbandOwnGuild, so for a given role just one of
    /// the two methods sends a request: whoever may disband the fellowship cannot simply leave it.
    /// </summary>
    public void LeaveGuild()
    {
        if (!guild.HasPermission(GuildPermission.DISBAND_GUILD))
            Leave(new RequestGuildServiceLeaveGuild());
    }

    public void GetSuggestedPlayers()
    {
        if (guild.HasPermission(GuildPermission.INVITE_PLAYERS))
            MessageBus.SendBackendMessage(new RequestGuildServiceGetPlayersSuggestions(SUGGESTED_PLAYERS_AMOUNT));
    }

    public void InvitePlayer(IBasePlayer player)
    {
        if (!guild.CanInvite())
            return;
        MessageBus.SendBackendMessage(new RequestGuildServiceInvitePlayer(player.Id));
        // The suggestion goes at once, without waiting for the reply, so the same player is not
        // offered again meanwhile. The invitation itself joins the list only when
        // ResponseGuildServiceInvitePlayer brings its record.
        manipulator.RemoveSuggestedPlayer(player.Id);
    }

    /// <summary>
    /// Removes no request here, because the reply holds the whole fellowship and UpdateGuild
    /// replaces the old data with it.
    /// </summary>
    public void AcceptApplication(int id, IRequestCallback? callback) => IfCandidatesAreOurs(
        callback, () => Send(new RequestGuildServiceAcceptApplication(id), callback));

    /// <summary>
    /// The reply is only a yes or no, so the application has to be removed locally by its id once
    /// the server agrees.
    /// </summary>
    public void RejectApplication(int id, IRequestCallback? callback) => IfCandidatesAreOurs(callback, () => Ask(
        new RequestGuildServiceRejectApplication(id), () => manipulator.RemoveMembershipRequest(id), callback));

    public void DisinvitePlayer(int id, IRequestCallback? callback) => IfCandidatesAreOurs(callback, () => Ask(
        new RequestGuildServiceDisinvitePlayer(id), () => manipulator.RemoveMembershipRequest(id), callback));

    /// <summary>
    /// Needs no permission check, since it concerns the player's own application. That is kept in
    /// the user's list and not in the fellowship's, hence RemoveUserMembershipRequest.
    /// </summary>
    public void WithdrawApplication(int id, IRequestCallback? callback) => Ask(
        new RequestGuildServiceWithdrawApplication(id), () => manipulator.RemoveUserMembershipRequest(id), callback);

    public void AcceptInvitation(int id, IRequestCallback? callback) =>
        Send(new RequestGuildServiceAcceptInvitation(id), callback);

    public void DeclineInvitation(int id, IRequestCallback? callback) => Ask(
        new RequestGuildServiceDeclineInvitation(id), () => manipulator.RemoveUserMembershipRequest(id), callback);

    public void RequestUserMemberships(IRequestCallback? callback) =>
        Send(new RequestGuildServiceGetMembershipRequests(), callback);

    public void KickMember(int id, IRequestCallback? callback) =>
        Ask(new RequestGuildServiceKickMember(id), () => manipulator.RemoveMember(id), callback);

    /// <summary>
    /// Roles change after the server agrees. If the archmage gives the title to member 12, the
    /// player becomes a mage first and member 12 archmage second, with one GuildMemberUpdatedSignal
    /// for each.
    /// </summary>
    public void ChangeMemberRole(int id, GuildRole role, IRequestCallback? callback) =>
        Ask(new RequestGuildServiceChangeMemberRole(id, role.RoleId), () =>
        {
            // A fellowship has only one archmage, who becomes a mage by handing over the title.
            if (role == GuildRole.ArchMage && guild.GetOwnRole() == GuildRole.ArchMage)
                manipulator.ChangeMemberRole(ownPlayer.Id, GuildRole.Mage);
            manipulator.ChangeMemberRole(id, role);
        }, callback);

    /// <summary>
    /// Splits the banner into shape, symbol and their colours, which the request takes as ids and
    /// backend colours. Local data stays as it is until the reply reaches UpdateGuild.
    /// </summary>
    public void EditGuild(EditGuildParameter edited, IRequestCallback? callback)
    {
        var (shape, shapeColor, symbol, symbolColor) = edited.Banner;
        Send(
            new RequestGuildServiceEditGuild(
                edited.Name, edited.Description, shape.Id, shapeColor.BackendColor, symbol.Id, symbolColor.BackendColor,
                edited.AllowInvitation, false, edited.GuildAcquisition.ToString()),
            callback);
    }

    public void UpdateBannerDraft(GuildBanner banner) => manipulator.SetBannerDraft(banner);

    public void ResetBannerDraft() => manipulator.ResetBannerDraft();

    protected override void SubscribeToBus()
    {
        Subscribe<ResponseGuildServiceGetGuild>(reply =>
        {
            // The player may have left or changed fellowship since the request went out. Without
            // this check a late reply would bring the old fellowship back, because UpdateGuild
            // accepts whatever it is given.
            if (guild.IsOwnGuild(reply.ResponseData.id))
                manipulator.UpdateGuild(reply.ResponseData);
        });
        Subscribe<ResponseGuildServiceRefreshGuild>(reply => entry.Join(new Guild(reply.ResponseData)));
        Subscribe<ResponseGuildServiceAcceptApplication>(reply => manipulator.UpdateGuild(reply.ResponseData));
        Subscribe<ResponseGuildServiceAcceptInvitation>(
            reply => entry.Join(new Guild(reply.ResponseData), endsSearch: true));
        Subscribe<ResponseGuildServiceEditGuild>(reply => manipulator.UpdateGuild(reply.ResponseData));
        Subscribe<ResponseGuildServiceGuild_application_accepted>(reply => entry.Join(new Guild(reply.ResponseData)));
        // Also covers a fellowship that ends without a request from this player; then isLeaving is
        // false and EndMembership shows its message.
        Subscribe<ResponseGuildServiceDisbandGuild>(reply =>
        {
            if (reply.ResponseData)
                EndMembership();
        });
        Subscribe<ResponseGuildServiceGetPlayersSuggestions>(reply => manipulator.SetSuggestedPlayers(reply.ResponseData));
        Subscribe<ResponseGuildServiceGetMembershipRequests>(reply => manipulator.SetUserMembershipRequests(reply.ResponseData));
        Subscribe<ResponseGuildServiceInvitePlayer>(reply => manipulator.AddMembershipRequest(reply.ResponseData));
        // A reply without data counts as an empty list, so no member is updated.
        Subscribe<ResponseOtherPlayerServiceUpdatePlayer>(reply => manipulator.UpdateMembers(reply.ResponseData ?? []));
    }

    protected override void Invalidate() => isLeaving = false;

    private void Leave(ServerRequest request)
    {
        // Set before sending, so that a disband response handled before the verdict already finds
        // the flag and shows no message.
        isLeaving = true;
        SendForVerdict([request], isGranted =>
        {
            // A refusal keeps the fellowship and only resets the flag, so a later removal is
            // announced again.
            if (isGranted)
                manipulator.LeaveGuild();
            isLeaving = false;
        });
    }

    /// <summary>
    /// Takes the player out of the fellowship. Unless the player chose to leave, a message explains why the fellowship's windows
    /// close.
    /// </summary>
    private void EndMembership()
    {
        // The name must be read before LeaveGuild, which sets the fellowship to null. If the
        // fellowship is already gone, the name is null and no message appears.
        var name = guild.GetUsersGuild()?.Name;
        manipulator.LeaveGuild();
        if (name is not null && !isLeaving)
            openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
                .Create(
                    this._("GUILDS|Farewell!"),
                    this._("GUILDS|You are no longer part of the Fellowship %s", RichText.Quote(name)))
                .SetShowCancel(false));
    }

    /// <summary>
    /// Runs the action only with the ACCEPT_APPLICATIONS permission. Otherwise nothing is sent and
    /// the callback still gets OnSuccess, so success there does not prove that the server was
    /// asked.
    /// </summary>
    private void IfCandidatesAreOurs(IRequestCallback? callback, Action send)
    {
        if (guild.HasPermission(GuildPermission.ACCEPT_APPLICATIONS))
            send();
        else
            callback?.OnSuccess();
    }

    /// <summary>
    /// The callback only follows the request's outcome. The data in the reply is applied by the
    /// subscriptions, so a new request type sent this way needs one of its own.
    /// </summary>
    private void Send(ServerRequest request, IRequestCallback? callback) =>
        MessageBus.SendBackendMessage(new BaseRequestCallback(callback), request);

    /// <param name="granted">Called if the server grants the request.</param>
    private void Ask<TResponse>(ServerRequest<TResponse> request, Action granted, IRequestCallback? callback)
        where TResponse : ServerResponse<bool> => Ask(
        request,
        reply =>
        {
            // A reply of false changes nothing locally, which keeps the client in step with a
            // server that refused.
            if (reply.ResponseData)
                granted();
        },
        callback);
}
