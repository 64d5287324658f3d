namespace Tessary.Client.Game.Fellowships.Banners;

/// <param name="BackendColor">0xRRGGBB.</param>
public readonly record struct GuildBannerColor(uint BackendColor);
