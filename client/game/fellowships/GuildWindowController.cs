using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

public sealed class GuildWindowController(OpenDialogCommand openDialog, IOwnGuildDataProvider ownGuild) : QuorController
{
    public void OpenGuildWindow(IGuildInfo? guildInfo)
    {
        if (guildInfo is null)
            openDialog.Execute(DialogConstants.NoGuildWindow);
        else if (ownGuild.IsOwnGuild(guildInfo.Id))
            openDialog.Execute(DialogConstants.OwnGuildWindow, DialogConstants.GuildWindowMembers);
        else
            openDialog.Execute(DialogConstants.ForeignGuildWindow, guildInfo);
    }
}
