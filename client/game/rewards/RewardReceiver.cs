/*
 * Defines the receiving side of the double dispatch for rewards. A reward's ApplyOn calls the
 * method that fits it, so a handler gets typed data without testing the reward's class. The
 * abstract class implements each method as a call to Ignore, which does nothing by default. A
 * derived class overrides what it handles and can override Ignore to notice the rest, as the Sum
 * in RewardAccumulator does. A method added to the interface needs a counterpart in the abstract
 * class, or that class does not compile.
 */
using System.Runtime.CompilerServices;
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
    /// <summary>
    /// Gets the whole reward, because the resource alone lacks the number of iterations.
    /// </summary>
    void ReceiveDailyResource(ReceiveDailyResourceReward reward);

    void ReceiveItem(ReceiveItemReward reward);

    /// <summary>
    /// Called once for a ReceiveResourceReward, but once per resource for a ReceiveResourcesReward,
    /// so a handler must be ready for several calls from one reward.
    /// </summary>
    void ReceiveResource(Resource resource);

    /// <summary>
    /// The reward's BuildingConfig can be null, so check it before use.
    /// </summary>
    void ReceiveBuilding(ReceiveBuildingReward reward);

    void AddExpansion();

    void AddExpansionNeeded(int neededProvincesAmount);

    void UpgradeClusterSizeBy(int sizeIncrease);

    void UnlockBuildingLevel(ICityEntityConfig building);

    void UnlockSpell(ISpell spell);

    void UnlockUnit(IUnitConfig unit);

    void UnlockResource(ResourceType resourceType);

    void UnlockPortrait(IPortraitConfig portrait);

    /// <summary>
    /// Gets the hidden reward itself, which has not been applied. A handler that shows its content
    /// would give away the secret.
    /// </summary>
    void UnlockObscuredReward(IReward rewardToObscure);

    void UnlockGoodBoost(string technologyId);

    void UnlockTournaments();

    void ImproveScoutCostPercentage(int oldCosts, int newCosts);

    void ReceiveResourceBoost(ResourceType resource, float oldValue, float newValue);

    /// <summary>
    /// Chests arrive here as well as plain pools, and the argument does not tell which of the two
    /// it was.
    /// </summary>
    void ReceiveWeightedReward(IWeightedReward reward);

    /// <summary>
    /// The episodic reward's inner Reward can be null.
    /// </summary>
    void ReceiveEpisodicReward(IEpisodicReward reward);

    void UnlockPortalProduction(ResourceType resourceType);

    void ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType packageType);

    void ReceiveFeatureTokenReward(FeatureToken token);

    void ReceiveFellowshipXpReward(int amount);

    void ReceiveDailyReRollReward();

    void ReceiveRewardSelectionKitReward(int chapter, string id, int amount);

    void UnlockFeatureWithTech(ITechTreeTechnology technology);

    /// <summary>
    /// The id comes first here, while the ReceiveGeneratedMergeable record has the amount first.
    /// </summary>
    void ReceiveGeneratedMergeable(string mergeableId, int amount);

    void UnlockPotionEffectReward(IPotionEffect potionEffect);

    void UnlockDonationReductionReward(double reductionAmount);

    void ReceiveResearchKpVideoAdReward(int kpAmount);
}

/// <summary>Ignores all rewards. Derived classes override the methods for the rewards that they handle.</summary>
public abstract class RewardReceiver : IRewardReceiver
{
    /// <summary>
    /// Because Ignore is called without an argument, the compiler passes this method's name, here
    /// ReceiveDailyResource. New methods should call it the same way.
    /// </summary>
    public virtual void ReceiveDailyResource(ReceiveDailyResourceReward reward) => Ignore();

    /// <summary>
    /// An override that also calls the base method reaches Ignore, so a class that reports there
    /// would report a reward it has handled.
    /// </summary>
    public virtual void ReceiveItem(ReceiveItemReward reward) => Ignore();

    public virtual void ReceiveResource(Resource resource) => Ignore();

    public virtual void ReceiveBuilding(ReceiveBuildingReward reward) => Ignore();

    public virtual void AddExpansion() => Ignore();

    public virtual void AddExpansionNeeded(int neededProvincesAmount) => Ignore();

    public virtual void UpgradeClusterSizeBy(int sizeIncrease) => Ignore();

    public virtual void UnlockBuildingLevel(ICityEntityConfig building) => Ignore();

    public virtual void UnlockSpell(ISpell spell) => Ignore();

    public virtual void UnlockUnit(IUnitConfig unit) => Ignore();

    public virtual void UnlockResource(ResourceType resourceType) => Ignore();

    public virtual void UnlockPortrait(IPortraitConfig portrait) => Ignore();

    public virtual void UnlockObscuredReward(IReward rewardToObscure) => Ignore();

    public virtual void UnlockGoodBoost(string technologyId) => Ignore();

    public virtual void UnlockTournaments() => Ignore();

    public virtual void ImproveScoutCostPercentage(int oldCosts, int newCosts) => Ignore();

    public virtual void ReceiveResourceBoost(ResourceType resource, float oldValue, float newValue) => Ignore();

    public virtual void ReceiveWeightedReward(IWeightedReward reward) => Ignore();

    public virtual void ReceiveEpisodicReward(IEpisodicReward reward) => Ignore();

    public virtual void UnlockPortalProduction(ResourceType resourceType) => Ignore();

    public virtual void ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType packageType) => Ignore();

    public virtual void ReceiveFeatureTokenReward(FeatureToken token) => Ignore();

    public virtual void ReceiveFellowshipXpReward(int amount) => Ignore();

    public virtual void ReceiveDailyReRollReward() => Ignore();

    public virtual void ReceiveRewardSelectionKitReward(int chapter, string id, int amount) => Ignore();

    public virtual void UnlockFeatureWithTech(ITechTreeTechnology technology) => Ignore();

    public virtual void ReceiveGeneratedMergeable(string mergeableId, int amount) => Ignore();

    public virtual void UnlockPotionEffectReward(IPotionEffect potionEffect) => Ignore();

    public virtual void UnlockDonationReductionReward(double reductionAmount) => Ignore();

    /// <summary>
    /// The amount is not passed on to ReceiveResource, so a class that adds up resources must
    /// override this method to count it.
    /// </summary>
    public virtual void ReceiveResearchKpVideoAdReward(int kpAmount) => Ignore();

    /// <summary>Called for each reward that the derived class does not handle.</summary>
    /// <param name="operation">The name of the method that was called for the reward.</param>
    protected virtual void Ignore([CallerMemberName] string operation = "")
    {
    }
}
