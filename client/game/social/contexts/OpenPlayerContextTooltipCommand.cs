using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Contexts;

/// <summary>Opens a menu of actions for a player, next to the row with the player's name.</summary>
public sealed class OpenPlayerContextTooltipCommand : Command<OpenPlayerContextTooltipCommand.Param>
{
    /// <param name="GuildInfo">Null for a player without a fellowship.</param>
    public sealed record Param(PlayerContextTooltip PlayerContextTooltip, IGuildInfo? GuildInfo, IBasePlayer BasePlayer, Node Row)
    {
        /// <summary>Whether the menu may offer to invite the player to a fellowship.</summary>
        public bool CanShowAcquisitionButton { get; init; } = true;

        public PlayerContextInactiveStyle InactiveStyle { get; init; } = PlayerContextInactiveStyle.Hidden;
    }
}
