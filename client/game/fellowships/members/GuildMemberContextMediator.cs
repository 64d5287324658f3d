using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Tooltips;
using Tessary.Client.Game.Social.Contexts;
using Tessary.Client.Game.Social.Mail;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap.Visiting;

namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>The actions that the menu of a member offers to the player.</summary>
public sealed record GuildMemberContextParameters(
    bool CanChangeStatus, bool CanExpelMember, IGuildMember GuildMember, bool CanBeVisited,
    GuildMemberContextTooltip GuildMemberContextTooltip);

public sealed class GuildMemberContextTooltip()
    : BaseTooltipWithParam<GuildMemberContextParameters>(DialogConstants.GuildMemberContextTooltip);

public sealed class GuildMemberContextMediator : TooltipContentWithParamMediator<GuildMemberContextParameters>
{
    [Wired]
    private readonly ButtonComponent changeStatusButton = null!, expelButton = null!, visitButton = null!,
        messageButton = null!;

    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly KickMemberCommand kickMember = null!;
    [Inject] private readonly VisitCityCommand visitCity = null!;
    [Inject] private readonly MessagesOpenCreateMessageWithRecipientCommand writeMessage = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;

    public override void Init(GuildMemberContextParameters param)
    {
        base.Init(param);
        var member = param.GuildMember;
        var menu = param.GuildMemberContextTooltip;
        changeStatusButton.Offer(
            param.CanChangeStatus, () => openDialog.Execute(DialogConstants.GuildChangeMemberStatusWindow, member), menu);
        expelButton.Offer(param.CanExpelMember, () => ConfirmExpulsion(member), menu);
        visitButton.Offer(param.CanBeVisited && visitCity.IsBound, () => visitCity.Execute(member), menu);
        messageButton.Offer(
            member.Id != ownPlayer.Id && writeMessage.IsBound, () => writeMessage.Execute(member.Name ?? ""), menu);
    }

    private void ConfirmExpulsion(IGuildMember member) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        ConfirmationPopupParam
            .Create(
                this._("GUILDS|Expel member?"),
                this._("GUILDS|Are you sure you want to expel %s?", RichText.Quote(member.Name ?? "")))
            .SetOnConfirm(this._("GUILDS|Expel Member"), () => kickMember.Execute(member.Id, null)));
}
