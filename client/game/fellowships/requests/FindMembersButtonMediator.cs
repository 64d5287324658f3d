using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Fellowships.Requests;

/// <summary>Opens a list of fellowships to join. For members who may invite players, opens a list of players instead.</summary>
public sealed class FindMembersButtonMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly ButtonComponent findButton = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void OnStart() => findButton.AddOnClickListener(() =>
    {
        if (ownGuild.GetUsersGuild() is { } guild)
            openDialog.Execute(DialogConstants.GuildWindowMemberInvite, guild);
        else
            openDialog.Execute(DialogConstants.ApplyToSuggestedGuildDialog);
    });

    [Inject]
    private void Initialize(OwnGuildChangedSignal guildChanged)
    {
        Subscribe(guildChanged, Refresh);
        Refresh();
    }

    private void Refresh()
    {
        findButton.SetText(this._(ownGuild.IsInGuild ? "MOBILE_139|Find Members" : "MOBILE_139|Find Fellowships"));
        findButton.Node.SetActive(!ownGuild.IsInGuild || ownGuild.CanInvite());
    }
}
