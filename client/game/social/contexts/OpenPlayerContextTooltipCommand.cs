using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Contexts;

/// <summary>Opens the menu of a player beside the row that names them.</summary>
public sealed class OpenPlayerContextTooltipCommand : Command<OpenPlayerContextTooltipCommand.Param>
{
    /// <param name="GuildInfo">None for a player without a fellowship.</param>
    public sealed record Param(PlayerContextTooltip PlayerContextTooltip, IGuildInfo? GuildInfo, IBasePlayer BasePlayer, Node Row)
    {
        /// <summary>Whether the menu may offer to invite the player to a fellowship.</summary>
        public bool CanShowAcquisitionButton { get; init; } = true;

        public PlayerContextInactiveStyle InactiveStyle { get; init; } = PlayerContextInactiveStyle.Hidden;
    }
}
