using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Premium;

/// <summary>Something that costs resources. The player can pay premium currency for resources that are missing.</summary>
public interface IPremiumPurchasable
{
    ResourceCollection GetResourceCosts();

    float GetPremiumCostFactor();

    int GetMaxPremiumValue();

    bool HasMaxPremiumValue();

    /// <summary>The price of missing basic goods is divided by this number.</summary>
    float GetExpectedBoost();
}

public abstract class PremiumPurchasable : IPremiumPurchasable
{
    public virtual bool HasMaxPremiumValue() => GetMaxPremiumValue() > 0;

    public abstract ResourceCollection GetResourceCosts();

    public abstract float GetPremiumCostFactor();

    public abstract int GetMaxPremiumValue();

    public abstract float GetExpectedBoost();
}
