using Tessary.Api.Records;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Game.Shop.Offers;

public interface IOffer
{
    int Id { get; }

    /// <summary>What a click on it does.</summary>
    ICrmCallToAction CallToAction { get; }

    /// <summary>Its kind. There is one of each at a time.</summary>
    string OfferId { get; }

    RemainingTime RemainingTime { get; }

    /// <summary>It changes prices or amounts for as long as it lasts.</summary>
    bool IsValueManipulationOffer();

    /// <summary>It sells for diamonds.</summary>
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
