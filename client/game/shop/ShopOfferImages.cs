namespace Tessary.Client.Game.Shop;

/// <summary>The pictures and titles of the HUD's offer buttons.</summary>
public sealed class ShopOfferImages
{
    public List<ShopOfferImageData> Images { get; init; } = [];
}

public sealed class ShopOfferImageData
{
    public string OfferId { get; init; } = "";

    public string OfferSpriteName { get; init; } = "";

    /// <summary>What the button's tooltip says.</summary>
    public string? TitleKey { get; init; }
}
