/*
 * Chooses which fellowship window to open, by comparing the given fellowship with the player's
 * own, and closes the windows for players without one when UserJoinedGuildSignal fires.
 * OpenGuildWindow only reads state and passes the chosen dialog and its parameter to
 * OpenDialogCommand.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Hud.Indicators;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Fellowships;

public sealed class GuildWindowController(
    OpenDialogCommand openDialog, CloseDialogTypeCommand closeDialogs, IOwnGuildDataProvider ownGuild, IIndicatorDetector badges)
    : QuorController
{
    private static readonly Dialog[] WithoutFellowship = [
        DialogConstants.NoGuildWindow, DialogConstants.ApplyToSuggestedGuildDialog];

    public void OpenGuildWindow(IGuildInfo? guildInfo)
    {
        // The null test comes first because the other branches need an id. With no fellowship
        // given, a count above 0 for the GUILDS indicator adds GuildPlayerRequests as the
        // parameter; at 0 the window gets null.
        if (guildInfo is null)
            openDialog.Execute(
                DialogConstants.NoGuildWindow,
                badges.Detect(IndicatorId.GUILDS) > 0 ? DialogConstants.GuildPlayerRequests : null);
        else if (ownGuild.IsOwnGuild(guildInfo.Id))
            openDialog.Execute(DialogConstants.OwnGuildWindow, DialogConstants.GuildWindowMembers);
        else
            openDialog.Execute(DialogConstants.ForeignGuildWindow, guildInfo);
    }

    // A fellowship may accept the player at any time. Then the windows for players without a fellowship close.
    [Inject]
    private void Listen(UserJoinedGuildSignal joined) =>
        Subscribe(joined, () => Array.ForEach(WithoutFellowship, window => closeDialogs.Execute(window)));
}
