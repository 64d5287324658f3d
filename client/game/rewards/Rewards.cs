/*
 * Holds the rewards as records that pair a small payload with the matching call on a reward
 * receiver. A caller runs ApplyOn without knowing the type of the reward, and the receiver decides
 * what happens; SimpleResourcesRewardReceiver, for example, only collects what arrives through
 * ReceiveResource. The records keep no reference to a receiver, so one reward can be applied to
 * several of them. Many are created by DefaultRewardVOConverter or ResearchRewardVOConverter, so a
 * new kind that comes from the server needs a mapping there as well as a record here.
 */
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Shuffle;
using Tessary.Client.Game.Inventory;
using Tessary.Client.Game.Inventory.Spells;
using Tessary.Client.Game.Research;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Social.Portraits;
using Tessary.Client.Game.Spire.Cauldron;

namespace Tessary.Client.Game.Rewards;

/// <summary>
/// Carries the value before and after the boost, not the difference. DefaultRewardVOConverter
/// narrows both to float and uses ResourceType.UNKNOWN when the resource name has no match.
/// </summary>
public sealed record BoostReward(ResourceType Resource, float OldValue, float NewValue) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) =>
        rewardReceiver.ReceiveResourceBoost(Resource, OldValue, NewValue);
}

/// <summary>
/// An increase, not a new size. It can be 0, because ResearchRewardVOConverter uses that for a
/// value that isn't a whole number.
/// </summary>
public sealed record ClustersizeUpgradeReward(int SizeIncrease) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UpgradeClusterSizeBy(SizeIncrease);
}

public sealed record DonationReductionReward(double ReductionAmount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockDonationReductionReward(ReductionAmount);
}

public sealed record ExpansionNeededReward(int NeededProvincesAmount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.AddExpansionNeeded(NeededProvincesAmount);
}

/// <summary>
/// Stands for a single expansion and has no amount; the converters ignore the rest of the server's
/// record.
/// </summary>
public sealed record ExpansionReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.AddExpansion();
}

public sealed record PotionEffectReward(IPotionEffect PotionEffect) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockPotionEffectReward(PotionEffect);
}

/// <summary>
/// BuildingConfig is null when the converter finds no config for the building's name. The reward
/// exists even then, so receivers and views must cope with the null.
/// </summary>
public sealed record ReceiveBuildingReward(ICityEntityConfig? BuildingConfig, int Amount) : AbstractReward
{
    /// <summary>
    /// Falls back to Basic when there is no config to ask.
    /// </summary>
    public override Rarity RewardRarity() => BuildingConfig?.Rarity ?? Rarity.Basic;

    /// <summary>
    /// Hands over the whole reward, so the receiver sees the amount along with a config that may be
    /// null.
    /// </summary>
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveBuilding(this);
}

/// <summary>
/// A chest resolved to its pool of random rewards.
/// </summary>
public sealed record ReceiveChestReward(IWeightedReward Reward, string ChestId) : AbstractReward
{
    /// <summary>
    /// Makes the same call as ReceiveWeightedReward. The chest id isn't passed on, so code that
    /// needs it must read it from the reward.
    /// </summary>
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveWeightedReward(Reward);
}

public sealed record ReceiveDailyExclusiveReRollReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveDailyReRollReward();
}

/// <summary>
/// Keeps the resource for one iteration apart from the number of iterations. An amount of 5 with 10
/// iterations stays that way here; nothing is multiplied.
/// </summary>
public sealed record ReceiveDailyResourceReward(Resource Resource, int Iterations) : AbstractReward
{
    /// <summary>
    /// Passes the reward itself and not just the resource, because the receiver would otherwise
    /// lose the iterations. It doesn't go through ReceiveResource, so SimpleResourcesRewardReceiver
    /// doesn't count it.
    /// </summary>
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveDailyResource(this);
}

public sealed record ReceiveEpisodicReward(IEpisodicReward Reward) : AbstractReward
{
    /// <summary>
    /// Reports the type of the reward wrapped inside, or null while the episodic reward has none.
    /// </summary>
    public override string? InternalType() => Reward.Reward?.Type;

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveEpisodicReward(Reward);
}

public sealed record ReceiveFeatureTokenReward(FeatureToken Token) : AbstractReward
{
    /// <summary>
    /// Lets the converter pass the server's text directly; the token is parsed once, on creation.
    /// </summary>
    public ReceiveFeatureTokenReward(string tokenType) : this(FeatureToken.FromString(tokenType))
    {
    }

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveFeatureTokenReward(Token);
}

public sealed record ReceiveFellowshipExperienceReward(int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveFellowshipXpReward(Amount);
}

public sealed record ReceiveGeneratedMergeable(int Amount, string MergeableId) : AbstractReward
{
    /// <summary>
    /// The receiver takes the id first and the amount second, the reverse of the record's own
    /// order.
    /// </summary>
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveGeneratedMergeable(MergeableId, Amount);
}

/// <summary>
/// Amount is 0 if the creator leaves it out, not 1. DefaultRewardVOConverter passes the server's
/// amount.
/// </summary>
public sealed record ReceiveItemReward(IItemConfig ItemConfig, int Amount = 0) : AbstractReward
{
    public override Rarity RewardRarity() => ItemConfig.Rarity;

    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveItem(this);
}

public sealed record ReceiveResourceReward(Resource Resource) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveResource(Resource);
}

/// <summary>Calls the receiver once for each resource.</summary>
public sealed record ReceiveResourcesReward(ResourceCollection Resources) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver)
    {
        // An empty collection leads to no call. A receiver that adds up amounts needs no special
        // case for this reward, since it sees the same calls as from several single ones.
        foreach (var resource in Resources)
            rewardReceiver.ReceiveResource(resource);
    }
}

/// <summary>
/// DefaultRewardVOConverter fills Chapter with the player's technology section at the time of
/// conversion; later progress doesn't change an existing reward.
/// </summary>
public sealed record ReceiveRewardSelectionKitReward(int Chapter, string Id, int Amount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) =>
        rewardReceiver.ReceiveRewardSelectionKitReward(Chapter, Id, Amount);
}

public sealed record ReceiveShuffleEventSpecialReward(ShuffleEventSpecialPackageType PackageType) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveShuffleEventSpecialReward(PackageType);
}

/// <summary>
/// Carries the pool with its chances, not a drawn result.
/// </summary>
public sealed record ReceiveWeightedReward(IWeightedReward Reward) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveWeightedReward(Reward);
}

public sealed record ResearchKpVideoAdReward(int KpAmount) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ReceiveResearchKpVideoAdReward(KpAmount);
}

/// <summary>
/// Holds both costs, old first, so that a receiver can show or work out the change.
/// </summary>
public sealed record ScoutingImprovementReward(int OldCosts, int NewCosts) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.ImproveScoutCostPercentage(OldCosts, NewCosts);
}

/// <summary>Receivers have no method for this reward, so applying it does nothing.</summary>
public sealed record SpecialPackageNewOrder : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver)
    {
    }
}

/// <summary>Receivers have no method for this reward, so applying it does nothing.</summary>
public sealed record TileEventRevealChargeReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver)
    {
    }
}

public sealed record UnlockBonusGoodBoostReward(string TechId) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockGoodBoost(TechId);
}

/// <summary>
/// Unlike ReceiveBuildingReward, this needs a config: ResearchRewardVOConverter creates no reward
/// if the lookup fails.
/// </summary>
public sealed record UnlockBuildingReward(ICityEntityConfig BuildingConfig) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockBuildingLevel(BuildingConfig);
}

public sealed record UnlockFeatureWithTechnologyReward(ITechTreeTechnology Technology) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockFeatureWithTech(Technology);
}

public sealed record UnlockPortalProductionReward(ResourceType ResourceType) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockPortalProduction(ResourceType);
}

/// <summary>
/// Comes from both converters, from the avatar type in each, and only when the portrait's config
/// was found.
/// </summary>
public sealed record UnlockPortraitReward(IPortraitConfig Portrait) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockPortrait(Portrait);
}

/// <summary>
/// The type may be a wonder's rune shard, if the research value was the id of a wonder rather than
/// a resource name.
/// </summary>
public sealed record UnlockResourceReward(ResourceType ResourceType) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockResource(ResourceType);
}

public sealed record UnlockSpellReward(ISpell Spell) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockSpell(Spell);
}

public sealed record UnlockTournamentsReward : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockTournaments();
}

public sealed record UnlockUnitReward(IUnitConfig Unit) : AbstractReward
{
    public override void ApplyOn(IRewardReceiver rewardReceiver) => rewardReceiver.UnlockUnit(Unit);
}
