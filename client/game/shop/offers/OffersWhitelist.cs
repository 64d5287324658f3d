namespace Tessary.Client.Game.Shop.Offers;

/// <summary>The kinds of offers that this client can show.</summary>
public sealed class OffersWhitelist
{
    public string[] ValidOfferIds { get; init; } = [];
}
