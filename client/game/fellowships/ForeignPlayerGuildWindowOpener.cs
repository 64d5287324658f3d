using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

/// <summary>Opens the window of another player's fellowship, or offers to invite a player who has no fellowship.</summary>
public interface IForeignPlayerGuildWindowOpener
{
    bool CanOpenOtherPlayerGuildWindow(IBasePlayer? player, IGuildInfo? guildInfo);

    /// <summary>Does nothing if <see cref="CanOpenOtherPlayerGuildWindow"/> returns false.</summary>
    void OpenWindowForOtherPlayerClick(IBasePlayer? player, IGuildInfo? guildInfo);
}

public sealed class ForeignPlayerGuildWindowOpener(
    IOwnGuildDataProvider ownGuild, OpenDialogCommand openDialog, OpenGuildWindowCommand openGuildWindow)
    : IForeignPlayerGuildWindowOpener
{
    public bool CanOpenOtherPlayerGuildWindow(IBasePlayer? player, IGuildInfo? guildInfo) =>
        guildInfo is not null || ownGuild.CanInvite() || !ownGuild.IsInGuild;

    public void OpenWindowForOtherPlayerClick(IBasePlayer? player, IGuildInfo? guildInfo)
    {
        if (guildInfo is null && ownGuild.CanInvite())
        {
            if (player is not null)
                openDialog.Execute(DialogConstants.OtherPlayerInviteToGuildTeaserWindow, player);
        }
        else if (CanOpenOtherPlayerGuildWindow(player, guildInfo))
        {
            openGuildWindow.Execute(guildInfo);
        }
    }
}
