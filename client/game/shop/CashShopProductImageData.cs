namespace Tessary.Client.Game.Shop;

/// <summary>The paths of a product's sprites. An empty path means that there is no such sprite.</summary>
public sealed class CashShopProductImageData
{
    public string ProductName { get; init; } = "";

    public string SpriteName { get; init; } = "";

    public string BackgroundSpriteName { get; init; } = "";

    /// <summary>
    /// Whether <see cref="HumanSpriteName"/> and <see cref="ElfSpriteName"/> are used instead of <see cref="SpriteName"/>.
    /// </summary>
    public bool IsRaceSpecific { get; init; }

    public string HumanSpriteName { get; init; } = "";

    public string ElfSpriteName { get; init; } = "";

    public string BundleSpriteName { get; init; } = "";
}
