using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships.Foreign;

/// <summary>Says that somebody has no fellowship. The parameter is another player, or null for the player themselves.</summary>
public sealed class GuildTeaserMediator : AbstractContent<IBasePlayer?>
{
    [Wired] private readonly ButtonComponent inviteButton = null!, foundButton = null!, joinButton = null!;
    [Wired] private readonly Text playerText = null!;

    [Inject] private readonly IOwnGuildDataProvider ownGuild = null!;
    [Inject] private readonly InvitePlayerToGuildCommand invite = null!;
    [Inject] private readonly OpenDialogCommand openDialog = null!;

    protected override void SetupUI()
    {
        foundButton.OverwriteOnClickListener(() => GoTo(DialogConstants.GuildEditWindow));
        joinButton.OverwriteOnClickListener(() => GoTo(DialogConstants.ApplyToSuggestedGuildDialog));
    }

    protected override void UpdateUIWithData(IBasePlayer? data)
    {
        playerText.Text = data is null
            ? this._("GUILDS|You are not in a Fellowship yet.")
            : this._("MOBILE_139|%s is not in a Fellowship!", data.Name ?? "");
        var canInvite = data is not null && ownGuild.CanInvite();
        inviteButton.Node.SetActive(canInvite);
        foundButton.Node.SetActive(!canInvite);
        joinButton.Node.SetActive(!canInvite);
        inviteButton.OverwriteOnClickListener(() =>
        {
            if (data is not null)
                invite.Execute(data);
            Close();
        });
    }

    [Inject]
    private void Initialize(UserJoinedGuildSignal joined) => Subscribe(joined, Close);

    // Opens the next window before this one closes, because otherwise a queued window would open first.
    private void GoTo(Dialog window)
    {
        openDialog.Execute(window);
        Close();
    }
}
