using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Game.Fellowships;

/// <summary>The player's way into a fellowship, and all that follows from it.</summary>
public sealed class GuildEntry(
    IOwnGuildManipulator manipulator, IOwnGuildDataProvider guild, OpenDialogCommand openDialog, CloseDialogCommand close,
    CloseAllDialogsCommand closeAll, HoldDialogQueueCommand holdQueue)
{
    private OpenedDialogData? applicationNotice;

    /// <summary>Somebody over there has yet to decide.</summary>
    public void Await(string? name) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        Notice(
            this._("GUILDS|Application sent"),
            this._("GUILDS|%s will answer you. Until then you find it under your requests.", RichText.Quote(name ?? ""))),
        callback: window => applicationNotice = window);

    /// <summary>For who is in already, these are only news of the fellowship.</summary>
    /// <param name="endsSearch">The player was looking for one, and is done with all windows on the way there.</param>
    public void Join(IGuild joined, bool endsSearch = false)
    {
        if (guild.IsInGuild)
        {
            manipulator.SetNewOwnGuild(joined);
            return;
        }

        // The windows of those who look for a fellowship close by themselves, and would let others in ahead of the welcome.
        holdQueue.Execute(this, true);
        if (endsSearch)
            closeAll.Execute();
        close.Execute(applicationNotice);
        applicationNotice = null;
        manipulator.SetNewOwnGuild(joined);

        // Founders need no welcome to what is theirs.
        if (guild.GetOwnRole() != GuildRole.ArchMage)
            openDialog.Execute(DialogConstants.ConfirmationPopup, Notice(
                this._("GUILDS|Welcome!"), this._("GUILDS|You are now a member of %s.", RichText.Quote(joined.Name ?? ""))));
        holdQueue.Execute(this, false);
    }

    private static ConfirmationPopupParam Notice(string title, string message) =>
        ConfirmationPopupParam.Create(title, message).SetShowCancel(false);
}
