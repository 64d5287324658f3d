using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Shop.Premium;

public abstract class PremiumPurchasable : IPremiumPurchasable
{
    public virtual bool HasMaxPremiumValue() => GetMaxPremiumValue() > 0;

    public abstract ResourceCollection GetResourceCosts();

    public abstract float GetPremiumCostFactor();

    public abstract int GetMaxPremiumValue();

    public abstract float GetExpectedBoost();
}
