namespace Tessary.Client.Game.Shop;

/// <summary>Paths of shipped sprites; an empty one stands for none.</summary>
public sealed class CashShopProductImageData
{
    public string ProductName { get; init; } = "";

    public string SpriteName { get; init; } = "";

    public string BackgroundSpriteName { get; init; } = "";

    /// <summary>
    /// Whether <see cref="HumanSpriteName"/> and <see cref="ElfSpriteName"/> count in place of <see cref="SpriteName"/>.
    /// </summary>
    public bool IsRaceSpecific { get; init; }

    public string HumanSpriteName { get; init; } = "";

    public string ElfSpriteName { get; init; } = "";

    public string BundleSpriteName { get; init; } = "";
}
