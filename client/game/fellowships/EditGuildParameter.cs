using Tessary.Client.Game.Fellowships.Banners;

namespace Tessary.Client.Game.Fellowships;

public sealed record EditGuildParameter(
    string Name, string Description, GuildBanner Banner, GuildAcquisition GuildAcquisition, bool AllowInvitation);
