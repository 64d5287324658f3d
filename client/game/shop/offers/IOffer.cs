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
