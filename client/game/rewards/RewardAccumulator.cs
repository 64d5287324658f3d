using Tessary.Client.Game.Model.Effects;
using Tessary.Client.Game.Model.Resources;

namespace Tessary.Client.Game.Rewards;

public sealed class RewardAccumulator(IEffectConfigModelDataProvider effectConfigs, IResourceModelDataProvider resources)
    : IRewardAccumulator
{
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
        var items = new OrderedDictionary<string, ReceiveItemReward>();
        var amounts = new OrderedDictionary<ResourceType, Resource>();
        foreach (var reward in rewards)
        {
            switch (reward)
            {
                case ReceiveItemReward item:
                    items[item.ItemConfig.Id] = items.TryGetValue(item.ItemConfig.Id, out var held)
                        ? held with { Amount = held.Amount + item.Amount }
                        : new ReceiveItemReward(item.ItemConfig, item.Amount);
                    break;
                case ReceiveResourceReward { Resource: var resource }:
                    Add(resource);
                    break;
                case ReceiveResourcesReward bundle:
                    foreach (var part in bundle.Resources)
                        Add(part);
                    break;
                default:
                    ErrorTracking.RecordException(
                        "RewardAccumulationFailed", $"Implementation missing for {reward.GetType().Name}");
                    break;
            }
        }

        return [.. items.Values.Concat<IReward>(amounts.Values.Select(amount => new ReceiveResourceReward(amount)))
            .OrderBy(GetSortPriority)];

        void Add(Resource resource) => amounts[resource.Type] = amounts.GetValueOrDefault(resource.Type) + resource;
    }

    private int GetSortPriority(IReward reward)
    {
        switch (reward)
        {
            case ReceiveItemReward { ItemConfig: var item } when effectConfigs.GetEffectConfigById(item.EffectConfigId)
                ?.Action == EffectActionName.INSTANT_AW_KNOWLEDGE_POINTS.ToString():
                return WonderKnowledgePriority + item.Level;
            case ReceiveResourceReward { Resource.Type: var type } when resources.IsResourceInResourceSet(type, ResourceSetId.RELICS):
                return RelicPriority;
            case ReceiveResourceReward { Resource.Type: var type } when ResourceTypePriorities.TryGetValue(type, out var priority):
                return priority;
            default:
                ErrorTracking.RecordException(
                    "AccumulationSortingPriorityException", $"Cannot retrieve priority for {reward.Type}");
                return NoPriority;
        }
    }
}
