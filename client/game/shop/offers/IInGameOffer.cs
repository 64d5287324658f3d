using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>Something that is sold for diamonds while an offer lasts.</summary>
public interface IInGameOffer
{
    int Id { get; }

    IReward Reward { get; }

    int FullPrice { get; }

    /// <summary>Whether it is shown how many are left.</summary>
    bool IsLimited { get; }

    bool CanPurchase { get; }

    /// <summary>Above 0 with a discount.</summary>
    int DiscountPercentage { get; }

    /// <summary>What is charged.</summary>
    int DiscountedPrice { get; }

    int PurchaseLimit { get; }

    int PurchaseCount { get; }
}
