/*
 * Works out which actions a player's menu may offer, then shows it beside the player's row.
 */
using Tessary.Client.Game.Fellowships;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Contexts;

public sealed class ContextTooltipViewController(IOwnPlayerModelDataProvider ownPlayer, IOwnGuildDataProvider ownGuild)
    : QuorController
{
    public void OpenPlayerContextTooltip(OpenPlayerContextTooltipCommand.Param param)
    {
        var isSelf = param.BasePlayer.Id == ownPlayer.Id;
        var canBeInvited = param.GuildInfo is null && !isSelf && param.CanShowAcquisitionButton && ownGuild.CanInvite();
        param.PlayerContextTooltip.HideTooltip(forceNonAnimated: true);
        // The own player has only the fellowship to look at, so without one no menu opens. Other
        // players can be visited, and invited only while they have no fellowship.
        if (param.GuildInfo is not null || !isSelf)
            param.PlayerContextTooltip.ShowTooltip(
                new(param.BasePlayer, param.GuildInfo, param.GuildInfo is not null, !isSelf, canBeInvited, param.InactiveStyle,
                    param.PlayerContextTooltip),
                param.Row);
    }
}
