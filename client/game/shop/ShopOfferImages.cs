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

    /// <summary>The key for translating the offer's title, which is the tooltip of the offer's button.</summary>
    public string? TitleKey { get; init; }
}
