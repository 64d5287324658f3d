using Tessary.Client.Game.Buildings.Effects;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events;

/// <summary>The extra event currency that quests give while a certain effect is active.</summary>
public interface IEventQuestRewardDataProvider
{
    bool IsBonusActive();

    /// <summary>
    /// The extra amount for a quest's reward. Empty if the reward is not event currency, or if the effect is not active.
    /// </summary>
    IReadOnlyList<Resource> GetBonusResources(Resource resource);

    /// <summary>Whether the quest gives extra event currency.</summary>
    bool HasEcBonus(IQuest quest);
}

public sealed class EventQuestRewardDataProvider(IEffectsModelDataProvider effects) : IEventQuestRewardDataProvider
{
    public bool IsBonusActive() => effects.HasEffect(EffectActionName.EXTRA_EC1_ON_QUEST_FINISH);

    public IReadOnlyList<Resource> GetBonusResources(Resource resource) =>
        resource.Type == ResourceType.EVENT_CURRENCY && IsBonusActive()
            ? [new Resource(resource.Type, (int)Math.Ceiling(
                effects.GetEffectFactor(EffectActionName.EXTRA_EC1_ON_QUEST_FINISH, baseFactor: 1) * resource.Value))]
            : [];

    public bool HasEcBonus(IQuest quest) => quest.Type != QuestTypes.DailyLogin && IsBonusActive()
        && quest.GetRewards().Any(
            reward => reward is ReceiveResourceReward { Resource.Type: var type } && type == ResourceType.EVENT_CURRENCY);
}
