using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Shop.Offers;

/// <summary>A reward that the player can buy with diamonds during a sale.</summary>
public interface IInGameOffer
{
    int Id { get; }

    IReward Reward { get; }

    int FullPrice { get; }

    /// <summary>Whether the offer shows how many more times the player can buy the reward.</summary>
    bool IsLimited { get; }

    bool CanPurchase { get; }

    /// <summary>The discount in percent, or 0 if there is none.</summary>
    int DiscountPercentage { get; }

    /// <summary>The price that the player pays.</summary>
    int DiscountedPrice { get; }

    int PurchaseLimit { get; }

    int PurchaseCount { get; }
}

public sealed class InGameOffer(InGameOfferVO vo, IReward reward) : IInGameOffer
{
    public int Id => vo.id;
    public IReward Reward => reward;
    public int FullPrice => vo.fullPrice;
    public bool IsLimited => vo.isLimited;
    public bool CanPurchase => vo.canPurchase;
    public int DiscountPercentage => vo.discountPercentage;
    public int DiscountedPrice => vo.discountedPrice;
    public int PurchaseLimit => vo.purchaseLimit;
    public int PurchaseCount => vo.purchaseCount;
}
