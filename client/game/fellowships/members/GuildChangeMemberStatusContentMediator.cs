using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Members;

public sealed class GuildChangeMemberStatusContentMediator : AbstractContent<IGuildMember>
{
    [Wired] private readonly List<MemberStatusCardMediator> cards = null!;

    [Inject] private readonly ChangeMemberRoleCommand changeRole = null!;
    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly CloseDialogTypeCommand closeDialogs = null!;

    protected override void UpdateUIWithData(IGuildMember data) =>
        cards.ForEach(card => card.UpdateWithData(data, OnSelectButtonClicked));

    [Inject]
    private void Initialize(OwnGuildChangedSignal guildChanged) => Subscribe(guildChanged, () =>
    {
        if (!ownGuild.HasPermission(GuildPermission.CHANGE_MEMBER_STATUS))
            Close();
    });

    private void OnSelectButtonClicked(IGuildMember member, GuildRole role)
    {
        if (member.Id == ownPlayer.Id)
            Confirm(
                "GUILDS|Do you really want to change your own title?",
                "GUILDS|If you change your own title, you cannot revert this anymore because you will lose the right to do so. Only the Archmage or one of the remaining Mages can revert this change then!");
        else if (role == GuildRole.ArchMage)
            Confirm(
                "GUILDS|Appoint a new Archmage and become a Mage?",
                "GUILDS|If you appoint a new Archmage, you will automatically become a Mage. You can't revert this change! Are you sure?");
        else
            ChangeRole();

        void Confirm(string title, string message) => openDialog.Execute(
            DialogConstants.ConfirmationPopup,
            ConfirmationPopupParam.Create(this._(title), this._(message)).SetOnConfirm(this._("GUILDS|Change title"), ChangeRole)
                .SetExtraSize(120, 0));

        void ChangeRole()
        {
            changeRole.Execute(member.Id, role, null);
            closeDialogs.Execute(DialogConstants.GuildChangeMemberStatusWindow);
        }
    }
}
