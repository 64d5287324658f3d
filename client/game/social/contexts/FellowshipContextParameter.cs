using Tessary.Client.Game.Model.Players;

namespace Tessary.Client.Game.Social.Contexts;

public sealed record FellowshipContextParameter(
    IGuildInfo GuildInfo, bool ShowAcquisitionButton, FellowshipContextTooltip FellowshipContextTooltip);
