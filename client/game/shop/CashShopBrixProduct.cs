using Tessary.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

/// <summary>A product that the player buys with real money. The price is unknown until the payment store has sent it.</summary>
public interface ICashShopBrixProduct
{
    string ProductId { get; }

    string OfferId { get; }

    string Title { get; }

    int PremiumAmount { get; }

    bool HasBonus { get; }

    int BonusPercentage { get; }

    int BonusDiamonds { get; }

    /// <summary>How many percent more diamonds the player gets for the same money than from the shop's worst offer.</summary>
    int BenefitPercentage { get; }

    /// <summary>How many diamonds the product's price would buy in the shop's worst offer.</summary>
    int DiamondsWithoutPriceBenefit { get; }

    bool IsMostPopular { get; }

    bool IsBestValue { get; }

    /// <summary>The end of the bonus in Unix seconds, or 0 without a bonus.</summary>
    int BonusUntil { get; }

    float Price { get; }

    float PricePerPremium { get; }

    string LocalizedPrice { get; }

    IReadOnlyList<IReward> Rewards { get; }

    string Payload { get; }

    string Signature { get; }

    string FeatureMainType { get; }

    string FeatureSubType { get; }

    /// <summary>The product's position on its tab of the shop, starting with 0.</summary>
    int Index { get; }

    void SetPriceByProduct(PaymentProduct product);

    void SetBenefitPercentageRelativeTo(ICashShopBrixProduct leastBeneficial);

    bool HasRewards();

    /// <summary>The id under which the store knows the product.</summary>
    string GetStoreId();
}

public sealed class CashShopBrixProduct(
    CashShopProductVO vo, IReadOnlyList<IReward> rewards, int index, bool isMostPopular, bool isBestValue) : ICashShopBrixProduct
{
    public string ProductId => vo.productId ?? "";
    public string OfferId => vo.offerId ?? "";
    public string Title => vo.title ?? "";
    public int PremiumAmount => vo.premiumAmount;
    public bool HasBonus => BonusPercentage > 0;
    public int BonusPercentage => vo.bonusPercentage;
    public int BonusDiamonds => (int)(BonusPercentage / 100f * PremiumAmount);
    public int BenefitPercentage { get; private set; }
    public int DiamondsWithoutPriceBenefit { get; private set; }
    public bool IsMostPopular => isMostPopular;
    public bool IsBestValue => isBestValue;
    public int BonusUntil => vo.bonusUntil;
    public float Price { get; private set; }
    public float PricePerPremium { get; private set; }
    public string LocalizedPrice { get; private set; } = "";
    public IReadOnlyList<IReward> Rewards => rewards;
    public string Payload => vo.payload ?? "";
    public string Signature => vo.signature ?? "";
    public string FeatureSubType => vo.featureSubType ?? "";

    public string FeatureMainType => vo.featureMainType ?? "";
    public int Index => index;

    public void SetPriceByProduct(PaymentProduct product)
    {
        LocalizedPrice = product.LocalizedPrice;
        Price = product.PriceInCents / 100f;
        PricePerPremium = Price / PremiumAmount;
    }

    public void SetBenefitPercentageRelativeTo(ICashShopBrixProduct leastBeneficial)
    {
        BenefitPercentage = PremiumDegressionCalculator.CalculateDiamondBenefitPercentage(
            PremiumAmount, Price, leastBeneficial.PremiumAmount, leastBeneficial.Price);
        DiamondsWithoutPriceBenefit = PremiumDegressionCalculator.CalculateDiamondsWithoutBenefit(
            Price, leastBeneficial.PremiumAmount, leastBeneficial.Price);
    }

    public bool HasRewards() => rewards.Count > 0;

    public string GetStoreId() => string.IsNullOrEmpty(vo.genericProductId) ? ProductId : vo.genericProductId;

    public override string ToString() => $"{ProductId}: {PremiumAmount} diamonds for {LocalizedPrice}";
}
