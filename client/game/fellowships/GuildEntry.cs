using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Updates the data after the player has joined a fellowship, closes windows and shows a welcome message.</summary>
public sealed class GuildEntry(
    IOwnGuildManipulator manipulator, IOwnGuildDataProvider guild, OpenDialogCommand openDialog, CloseDialogCommand close,
    CloseAllDialogsCommand closeAll, HoldDialogQueueCommand holdQueue)
{
    private OpenedDialogData? applicationNotice;

    /// <summary>Tells the player that the application was sent, and that the fellowship has yet to decide.</summary>
    public void Await(string? name) => openDialog.Execute(
        DialogConstants.ConfirmationPopup,
        Notice(
            this._("GUILDS|Application sent"),
            this._("GUILDS|%s will answer you. Until then you find it under your requests.", RichText.Quote(name ?? ""))),
        callback: window => applicationNotice = window);

    /// <summary>Stores the fellowship that the player has joined, and shows a welcome message.</summary>
    /// <param name="endsSearch">Whether the player was looking for a fellowship. If so, all windows are closed.</param>
    public void Join(IGuild joined, bool endsSearch = false)
    {
        if (guild.IsInGuild)
        {
            manipulator.SetNewOwnGuild(joined);
            return;
        }

        // Keeps other windows from opening before the welcome message.
        holdQueue.Execute(this, true);
        if (endsSearch)
            closeAll.Execute();
        close.Execute(applicationNotice);
        applicationNotice = null;
        manipulator.SetNewOwnGuild(joined);

        // Founders are archmages. They need no welcome to their own fellowship.
        if (guild.GetOwnRole() != GuildRole.ArchMage)
            openDialog.Execute(DialogConstants.ConfirmationPopup, Notice(
                this._("GUILDS|Welcome!"), this._("GUILDS|You are now a member of %s.", RichText.Quote(joined.Name ?? ""))));
        holdQueue.Execute(this, false);
    }

    private static ConfirmationPopupParam Notice(string title, string message) =>
        ConfirmationPopupParam.Create(title, message).SetShowCancel(false);
}
