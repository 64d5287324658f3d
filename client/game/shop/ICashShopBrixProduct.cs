using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>Something that the shop sells. It has no price until the store has named one.</summary>
public interface ICashShopBrixProduct
{
    string ProductId { get; }

    string OfferId { get; }

    string Title { get; }

    int PremiumAmount { get; }

    bool HasBonus { get; }

    int BonusPercentage { get; }

    int BonusDiamonds { get; }

    /// <summary>How much more it gives for the money than the least beneficial product, in percent.</summary>
    int BenefitPercentage { get; }

    /// <summary>What the same money would buy at the least beneficial rate.</summary>
    int DiamondsWithoutPriceBenefit { get; }

    bool IsMostPopular { get; }

    bool IsBestValue { get; }

    /// <summary>Unix seconds; 0 without a bonus.</summary>
    int BonusUntil { get; }

    float Price { get; }

    float PricePerPremium { get; }

    string LocalizedPrice { get; }

    IReadOnlyList<IReward> Rewards { get; }

    string Payload { get; }

    string Signature { get; }

    string FeatureMainType { get; }

    string FeatureSubType { get; }

    /// <summary>Its place in its group.</summary>
    int Index { get; }

    void SetPriceByProduct(PaymentProduct product);

    void SetBenefitPercentageRelativeTo(ICashShopBrixProduct leastBeneficial);

    bool HasRewards();

    /// <summary>Under which the store knows it.</summary>
    string GetStoreId();
}
