using Tessary.Client.Core.Api.Records;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Shop.Payment;

namespace Tessary.Client.Game.Shop;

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

    public void SetPriceByProduct(PaymentProduct product) =>
        (LocalizedPrice, Price, PricePerPremium) = (product.LocalizedPrice, product.PriceInCents / 100f, product.PriceInCents / 100f / PremiumAmount);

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
