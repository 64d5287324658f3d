using Tessary.Api.Records;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Game.Shop.Offers;

public interface IOffer
{
    int Id { get; }

    /// <summary>What happens when the player clicks the offer.</summary>
    ICrmCallToAction CallToAction { get; }

    /// <summary>The kind of offer. There is at most one offer of each kind at a time.</summary>
    string OfferId { get; }

    RemainingTime RemainingTime { get; }

    /// <summary>Whether the offer changes prices or amounts while it lasts.</summary>
    bool IsValueManipulationOffer();

    /// <summary>Whether the offer is a sale in which the player pays with diamonds.</summary>
    bool IsInGameOffer();
}

public sealed class Offer(OfferVO vo) : IOffer
{
    public const string InGameOfferType = "inGameOffer";

    public int Id => vo.id;

    public ICrmCallToAction CallToAction { get; } = new CrmCallToAction(vo.frontendOfferVO?.cta);

    public string OfferId => vo.offerId;

    public RemainingTime RemainingTime { get; } =
        RemainingTime.CreateRemainingTimeFor(vo.frontendOfferVO?.remainingTime ?? 0);

    public bool IsValueManipulationOffer() => OfferId.StartsWith("value_manipulation_offer", StringComparison.Ordinal);

    public bool IsInGameOffer() => CallToAction.Type == InGameOfferType;
}
