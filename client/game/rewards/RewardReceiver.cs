using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards;

/// <summary>
/// Has a method for almost every type of reward. To handle only a few types, derive from <see cref="RewardReceiver"/>.
/// </summary>
public interface IRewardReceiver
{
    void ReceiveDailyResource(ReceiveDailyResourceReward reward);

    void ReceiveItem(ReceiveItemReward reward);

    void ReceiveResource(Resource resource);

    void ReceiveBuilding(ReceiveBuildingReward reward);

    void AddExpansion();

    void AddExpansionNeeded(int neededProvincesAmount);

    void UpgradeClusterSizeBy(int sizeIncrease);

    void UnlockBuildingLevel(ICityEntityConfig building);

    void UnlockSpell(ISpell spell);

    void UnlockUnit(IUnitConfig unit);

    void UnlockResource(ResourceType resourceType);

    void UnlockPortrait(IPortraitConfig portrait);

    void UnlockObscuredReward(IReward rewardToObscure);

    void UnlockGoodBoost(string technologyId);

    void UnlockTournaments();

    void ImproveScoutCostPercentage(int oldCosts, int newCosts);

    void ReceiveResourceBoost(ResourceType resource, float oldValue, float newValue);

    void ReceiveWeightedReward(IWeightedReward reward);

    void ReceiveEpisodicReward(IEpisodicReward reward);

    void UnlockPortalProduction(ResourceType resourceType);

    void ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType packageType);

    void ReceiveFeatureTokenReward(FeatureToken token);

    void ReceiveFellowshipXpReward(int amount);

    void ReceiveDailyReRollReward();

    void ReceiveRewardSelectionKitReward(int chapter, string id, int amount);

    void UnlockFeatureWithTech(ITechTreeTechnology technology);

    void ReceiveGeneratedMergeable(string mergeableId, int amount);

    void UnlockPotionEffectReward(IPotionEffect potionEffect);

    void UnlockDonationReductionReward(double reductionAmount);

    void ReceiveResearchKpVideoAdReward(int kpAmount);
}

/// <summary>Ignores all rewards. Derived classes override the methods for the rewards that they handle.</summary>
public abstract class RewardReceiver : IRewardReceiver
{
    public virtual void ReceiveDailyResource(ReceiveDailyResourceReward reward)
    {
    }

    public virtual void ReceiveItem(ReceiveItemReward reward)
    {
    }

    public virtual void ReceiveResource(Resource resource)
    {
    }

    public virtual void ReceiveBuilding(ReceiveBuildingReward reward)
    {
    }

    public virtual void AddExpansion()
    {
    }

    public virtual void AddExpansionNeeded(int neededProvincesAmount)
    {
    }

    public virtual void UpgradeClusterSizeBy(int sizeIncrease)
    {
    }

    public virtual void UnlockBuildingLevel(ICityEntityConfig building)
    {
    }

    public virtual void UnlockSpell(ISpell spell)
    {
    }

    public virtual void UnlockUnit(IUnitConfig unit)
    {
    }

    public virtual void UnlockResource(ResourceType resourceType)
    {
    }

    public virtual void UnlockPortrait(IPortraitConfig portrait)
    {
    }

    public virtual void UnlockObscuredReward(IReward rewardToObscure)
    {
    }

    public virtual void UnlockGoodBoost(string technologyId)
    {
    }

    public virtual void UnlockTournaments()
    {
    }

    public virtual void ImproveScoutCostPercentage(int oldCosts, int newCosts)
    {
    }

    public virtual void ReceiveResourceBoost(ResourceType resource, float oldValue, float newValue)
    {
    }

    public virtual void ReceiveWeightedReward(IWeightedReward reward)
    {
    }

    public virtual void ReceiveEpisodicReward(IEpisodicReward reward)
    {
    }

    public virtual void UnlockPortalProduction(ResourceType resourceType)
    {
    }

    public virtual void ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType packageType)
    {
    }

    public virtual void ReceiveFeatureTokenReward(FeatureToken token)
    {
    }

    public virtual void ReceiveFellowshipXpReward(int amount)
    {
    }

    public virtual void ReceiveDailyReRollReward()
    {
    }

    public virtual void ReceiveRewardSelectionKitReward(int chapter, string id, int amount)
    {
    }

    public virtual void UnlockFeatureWithTech(ITechTreeTechnology technology)
    {
    }

    public virtual void ReceiveGeneratedMergeable(string mergeableId, int amount)
    {
    }

    public virtual void UnlockPotionEffectReward(IPotionEffect potionEffect)
    {
    }

    public virtual void UnlockDonationReductionReward(double reductionAmount)
    {
    }

    public virtual void ReceiveResearchKpVideoAdReward(int kpAmount)
    {
    }
}
