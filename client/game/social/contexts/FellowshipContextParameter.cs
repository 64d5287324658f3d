/*
 * Carries the menu's subject and the tooltip that its buttons close.
 */
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Social.Contexts;

public sealed record FellowshipContextParameter(
    IGuildInfo GuildInfo, bool ShowAcquisitionButton, FellowshipContextTooltip FellowshipContextTooltip);
