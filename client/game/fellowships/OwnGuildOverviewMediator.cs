using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Fellowships.Banners;
using Tessary.Client.Game.Fellowships.Trophies;

namespace Tessary.Client.Game.Fellowships;

public sealed class OwnGuildOverviewMediator : AbstractContent
{
    [Wired] private readonly GuildOverviewDataMediator overview = null!;
    [Wired] private readonly GuildBannerMediator banner = null!;
    [Wired] private readonly TrophyPanelMediator trophyPanel = null!;
    [Wired] private readonly ButtonComponent editButton = null!, leaveButton = null!, disbandButton = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;
    [Inject] private readonly DisbandGuildCommand disband = null!;
    [Inject] private readonly LeaveGuildCommand leave = null!;

    protected override void OnStart()
    {
        leaveButton.AddOnClickListener(() => Confirm(
            "GUILDS|Leave Fellowship?",
            "GUILDS|Are you sure you want to leave the Fellowship? You will lose access to all Fellowship Benefits!",
            "GUILDS|Leave", leave.Execute));
        disbandButton.AddOnClickListener(() => Confirm(
            "GUILDS|Disband Fellowship?",
            "GUILDS|Are you sure you want to disband the Fellowship? All progress of the Fellowship, like Ranking or Score, will be lost. This action cannot be reversed!",
            "GUILDS|Disband", disband.Execute));
        editButton.AddOnClickListener(() => openDialog.Execute(DialogConstants.GuildEditWindow));
    }

    protected override void SetupUI() => Refresh();

    [Inject]
    private void Initialize(OwnGuildChangedSignal guildChanged, GuildMemberUpdatedSignal memberUpdated)
    {
        Subscribe(guildChanged, Refresh);
        Subscribe(memberUpdated, _ => Refresh());
    }

    private void Refresh()
    {
        if (ownGuild.GetUsersGuild() is not { } guild)
        {
            Close();
            return;
        }

        banner.SetGuildBanner(guild.Banner, settings);
        overview.UpdateGuildTexts(guild);
        trophyPanel.UpdateTrophies(guild);
        var canDisband = ownGuild.HasPermission(GuildPermission.DISBAND_GUILD);
        disbandButton.Node.SetActive(canDisband);
        leaveButton.Node.SetActive(!canDisband);
        editButton.Node.SetActive(ownGuild.HasPermission(GuildPermission.CHANGE_GUILD_INFORMATION));
    }

    private void Confirm(string title, string message, string confirm, Action act) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        ConfirmationPopupParam.Create(this._(title), this._(message)).SetOnConfirm(this._(confirm), () =>
        {
            act();
            Close();
        }));
}
