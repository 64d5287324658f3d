using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>What the player does with the own fellowship, and with the own membership.</summary>
public sealed class OwnGuildController(
    IOwnGuildManipulator manipulator, IOwnGuildDataProvider guild, IOwnPlayerModelDataProvider ownPlayer,
    OpenDialogCommand openDialog, CloseAllDialogsCommand closeAll) : QuorController
{
    private const int SUGGESTED_PLAYERS_AMOUNT = 50;

    /// <summary>What follows when the server says yes, by the id of the request.</summary>
    private readonly Dictionary<int, Action> onGranted = [];

    private bool isLeaving;

    public static ConfirmationPopupParam Welcome(string? name) => ConfirmationPopupParam
        .Create(name._("GUILDS|Welcome!"), name._("GUILDS|You are now a member of %s.", RichText.Quote(name ?? "")))
        .SetShowCancel(false);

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
        manipulator.RemoveSuggestedPlayer(player.Id);
    }

    public void AcceptApplication(int id, IRequestCallback? callback) =>
        SendIfCandidatesAreOurs(new RequestGuildServiceAcceptApplication(id), callback);

    public void RejectApplication(int id, IRequestCallback? callback) => SendIfCandidatesAreOurs(
        new RequestGuildServiceRejectApplication(id), callback, () => manipulator.RemoveMembershipRequest(id));

    public void DisinvitePlayer(int id, IRequestCallback? callback) => SendIfCandidatesAreOurs(
        new RequestGuildServiceDisinvitePlayer(id), callback, () => manipulator.RemoveMembershipRequest(id));

    public void WithdrawApplication(int id, IRequestCallback? callback) => Send(
        new RequestGuildServiceWithdrawApplication(id), callback, () => manipulator.RemoveUserMembershipRequest(id));

    public void AcceptInvitation(int id, IRequestCallback? callback) =>
        Send(new RequestGuildServiceAcceptInvitation(id), callback);

    public void DeclineInvitation(int id, IRequestCallback? callback) => Send(
        new RequestGuildServiceDeclineInvitation(id), callback, () => manipulator.RemoveUserMembershipRequest(id));

    public void RequestUserMemberships(IRequestCallback? callback) =>
        Send(new RequestGuildServiceGetMembershipRequests(), callback);

    public void KickMember(int id, IRequestCallback? callback) =>
        Send(new RequestGuildServiceKickMember(id), callback, () => manipulator.RemoveMember(id));

    public void ChangeMemberRole(int id, GuildRole role, IRequestCallback? callback) =>
        Send(new RequestGuildServiceChangeMemberRole(id, role.RoleId), callback, () =>
        {
            // There is one archmage, who hands the title over.
            if (role == GuildRole.ArchMage && guild.GetOwnRole() == GuildRole.ArchMage)
                manipulator.ChangeMemberRole(ownPlayer.Id, GuildRole.Mage);
            manipulator.ChangeMemberRole(id, role);
        });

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
            if (guild.IsOwnGuild(reply.ResponseData.id))
                manipulator.UpdateGuild(reply.ResponseData);
        });
        Subscribe<ResponseGuildServiceRefreshGuild>(reply => UpdateOrJoin(reply.ResponseData));
        Subscribe<ResponseGuildServiceAcceptApplication>(reply => manipulator.UpdateGuild(reply.ResponseData));
        Subscribe<ResponseGuildServiceAcceptInvitation>(reply =>
        {
            // As after joining without an invitation, the welcome comes before all that waits.
            if (!guild.IsInGuild)
                closeAll.Execute();
            UpdateOrJoin(reply.ResponseData);
        });
        Subscribe<ResponseGuildServiceEditGuild>(reply => manipulator.UpdateGuild(reply.ResponseData));
        Subscribe<ResponseGuildServiceGuild_application_accepted>(reply => UpdateOrJoin(reply.ResponseData));
        Subscribe<ResponseGuildServiceDisbandGuild>(reply =>
        {
            if (reply.ResponseData)
                Part();
        });
        Subscribe<ResponseGuildServiceGetPlayersSuggestions>(reply => manipulator.SetSuggestedPlayers(reply.ResponseData));
        Subscribe<ResponseGuildServiceGetMembershipRequests>(reply => manipulator.SetUserMembershipRequests(reply.ResponseData));
        Subscribe<ResponseGuildServiceInvitePlayer>(reply =>
        {
            manipulator.AddMembershipRequest(reply.ResponseData);
            openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
                .Create(
                    this._("GUILDS|Invitation sent"),
                    this._("GUILDS|%s can join you now.", reply.ResponseData.invited_player?.name ?? ""))
                .SetShowCancel(false));
        });
        Subscribe<ResponseOtherPlayerServiceUpdatePlayer>(reply => manipulator.UpdateMembers(reply.ResponseData ?? []));

        Subscribe<ResponseGuildServiceRejectApplication>(Conclude);
        Subscribe<ResponseGuildServiceWithdrawApplication>(Conclude);
        Subscribe<ResponseGuildServiceDisinvitePlayer>(Conclude);
        Subscribe<ResponseGuildServiceDeclineInvitation>(Conclude);
        Subscribe<ResponseGuildServiceKickMember>(Conclude);
        Subscribe<ResponseGuildServiceChangeMemberRole>(Conclude);
    }

    protected override void Invalidate()
    {
        onGranted.Clear();
        isLeaving = false;
    }

    private void Conclude(ServerResponse<bool> reply)
    {
        if (onGranted.Remove(reply.RequestId, out var action) && reply.ResponseData)
            action();
    }

    private void Leave(ServerRequest request)
    {
        isLeaving = true;
        SendForVerdict([request], isGranted =>
        {
            if (isGranted)
                manipulator.LeaveGuild();
            isLeaving = false;
        });
    }

    /// <summary>Also when others wish so, which closes the fellowship's windows; so the player hears why.</summary>
    private void Part()
    {
        var name = guild.GetUsersGuild()?.Name;
        manipulator.LeaveGuild();
        if (name is not null && !isLeaving)
            openDialog.Execute(DialogConstants.ConfirmationPopup, ConfirmationPopupParam
                .Create(
                    this._("GUILDS|Farewell!"),
                    this._("GUILDS|You are no longer part of the Fellowship %s", RichText.Quote(name)))
                .SetShowCancel(false));
    }

    private void UpdateOrJoin(GuildVO record)
    {
        var isNew = !guild.IsInGuild;
        manipulator.UpdateGuild(record);
        if (isNew)
            openDialog.Execute(DialogConstants.ConfirmationPopup, Welcome(record.name));
    }

    private void SendIfCandidatesAreOurs(ServerRequest request, IRequestCallback? callback, Action? granted = null)
    {
        if (guild.HasPermission(GuildPermission.ACCEPT_APPLICATIONS))
            Send(request, callback, granted);
        else
            callback?.OnSuccess();
    }

    private void Send(ServerRequest request, IRequestCallback? callback, Action? granted = null)
    {
        if (granted is not null)
            onGranted[request.RequestId] = granted;
        MessageBus.SendBackendMessage(new BaseRequestCallback(callback), request);
    }
}
