using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Shop.Marketing;

namespace Tessary.Client.Game.Shop.Offers;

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
