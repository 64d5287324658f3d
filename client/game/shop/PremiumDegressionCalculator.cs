namespace Tessary.Client.Game.Shop;

/// <summary>Compares how many diamonds a product and the shop's worst offer give for the same money.</summary>
public static class PremiumDegressionCalculator
{
    public static int CalculateDiamondBenefitPercentage(
        int diamonds, float price, int leastBeneficialProductDiamonds, float leastBeneficialProductPrice)
    {
        if (price <= 0)
            return 0;
        var scale = 100 / (leastBeneficialProductDiamonds / leastBeneficialProductPrice);
        return Math.Max((int)MathF.Floor(diamonds / price * scale - 100), 0);
    }

    public static int CalculateDiamondsWithoutBenefit(
        float price, int leastBeneficialProductDiamonds, float leastBeneficialProductPrice) => Math.Max(
        (int)MathF.Floor(leastBeneficialProductDiamonds / leastBeneficialProductPrice * price), leastBeneficialProductDiamonds);
}
