/*
 * Merges rewards into one entry per item id and per resource type, and sorts the entries by
 * priority. Each reward is applied to a Sum, a receiver that adds up amounts in two ordered
 * dictionaries. AccumulateRewards then turns the totals back into rewards and orders them with
 * GetSortPriority. Rewards that reach any other method of Sum end in its Ignore, which reports
 * them.
 */
using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Game.Rewards;

public interface IRewardAccumulator
{
    /// <summary>Combines equal items and equal resources into one reward each. Leaves out all other rewards.</summary>
    List<IReward> AccumulateRewards(IEnumerable<IReward> rewards);
}

public sealed class RewardAccumulator(IEffectConfigModelDataProvider effectConfigs, IResourceModelDataProvider resources)
    : IRewardAccumulator
{
    /// <summary>
    /// Lower values come first, so entries with NoPriority lead the list.
    /// </summary>
    private const int RelicPriority = 1000, WonderKnowledgePriority = 6000, NoPriority = -1;

    private static readonly Dictionary<ResourceType, int> ResourceTypePriorities = new()
    {
        [ResourceType.SPELL_SUPPLY_PRODUCTION_BOOST] = 2000,
        [ResourceType.SPELL_NEIGHBOURLY_HELP_PRODUCTION_BOOST] = 3000,
        [ResourceType.SPELL_GOOD_PRODUCTION_BOOST] = 4000,
        [ResourceType.SPELL_KNOWLEDGE_BOOST] = 5000,
        [ResourceType.BROKEN_SHARDS] = 7000,
        [ResourceType.RANDOM_RUNE] = 8000,
        [ResourceType.ROYAL_RESTORATION] = 9000,
        [ResourceType.BLUEPRINT] = 10000,
    };

    public List<IReward> AccumulateRewards(IEnumerable<IReward> rewards)
    {
        var sum = new Sum();
        // ApplyOn picks the method of Sum, so a ReceiveResourcesReward adds each of its resources.
        foreach (var reward in rewards)
            reward.ApplyOn(sum);
        // OrderBy is stable: entries of equal priority keep the order built here, items before
        // resources and each group in order of first appearance.
        return [.. sum.Items.Values.Concat<IReward>(sum.Amounts.Values.Select(amount => new ReceiveResourceReward(amount)))
            .OrderBy(GetSortPriority)];
    }

    private int GetSortPriority(IReward reward)
    {
        switch (reward)
        {
            // Adding the level sorts these items among themselves: level 3 gives 6003, after
            // SPELL_KNOWLEDGE_BOOST at 5000 and before BROKEN_SHARDS at 7000.
            case ReceiveItemReward { ItemConfig: var item } when effectConfigs.GetEffectConfigById(item.EffectConfigId)
                ?.Action == EffectActionName.INSTANT_AW_KNOWLEDGE_POINTS.ToString():
                return WonderKnowledgePriority + item.Level;
            case ReceiveResourceReward { Resource.Type: var type } when resources.IsResourceInResourceSet(type,
                ResourceSetId.RELICS):
                return RelicPriority;
            case ReceiveResourceReward { Resource.Type: var type } when ResourceTypePriorities.TryGetValue(type,
                out var priority):
                return priority;
            default:
                // The reward is reported but stays in the result.
                ErrorTracking.RecordException(
                    "AccumulationSortingPriorityException", $"Cannot retrieve priority for {reward.Type}");
                return NoPriority;
        }
    }

    private sealed class Sum : RewardReceiver
    {
        public OrderedDictionary<string, ReceiveItemReward> Items { get; } = [];

        public OrderedDictionary<ResourceType, Resource> Amounts { get; } = [];

        /// <summary>
        /// Builds new records instead of changing the given ones, so the caller's rewards keep
        /// their amounts. Amounts of 2 and 3 for one id give a single reward with 5.
        /// </summary>
        public override void ReceiveItem(ReceiveItemReward reward) =>
            Items[reward.ItemConfig.Id] = Items.TryGetValue(reward.ItemConfig.Id, out var held)
                ? held with { Amount = held.Amount + reward.Amount }
                : new ReceiveItemReward(reward.ItemConfig, reward.Amount);

        public override void ReceiveResource(Resource resource) =>
            Amounts[resource.Type] = Amounts.GetValueOrDefault(resource.Type) + resource;

        /// <summary>
        /// Replaces the silent default. The calls in RewardReceiver supply the name of the
        /// unhandled method, for example ReceiveBuilding.
        /// </summary>
        protected override void Ignore(string operation = "") =>
            ErrorTracking.RecordException("RewardAccumulationFailed", $"Implementation missing for {operation}");
    }
}
