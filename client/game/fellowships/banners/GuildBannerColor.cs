namespace Tessary.Client.Game.Fellowships.Banners;

/// <param name="BackendColor">0xRRGGBB.</param>
public readonly record struct GuildBannerColor(uint BackendColor)
{
    /// <summary>Those that a player can choose.</summary>
    public static readonly IReadOnlyList<GuildBannerColor> ALL_COLORS =
    [
        .. new uint[]
        {
            0xB50000, 0xDF6A1E, 0xFFC32B, 0x47A834, 0x57A8E5, 0x0D44AC, 0x8B56C7, 0xE546C9, 0xFFFFFF, 0x494949,
        }.Select(color => new GuildBannerColor(color)),
    ];
}
