/*
 * Bundles the data for one player's tooltip, the tooltip object included, and allows for a missing
 * guild.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Contexts;

public sealed record PlayerContextParam(
    IBasePlayer Player, IGuildInfo? GuildInfo, bool IsInGuild, bool CanBeVisited, bool CanBeInvited,
    PlayerContextInactiveStyle InActiveStyle, PlayerContextTooltip PlayerContextTooltip);
