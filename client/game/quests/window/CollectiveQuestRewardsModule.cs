/*
 * Fills a quest window with one card per reward and animates the cards once the shown quest is
 * collected. The base class calls CreateContentMediator on each update and keeps the cards by key.
 * The reward's position serves as that key, so an update of the same quest refills the existing
 * cards.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Rewards.Infos;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>Shows the rewards of a quest as cards. The cards play an animation when the player collects the rewards.</summary>
public sealed class CollectiveQuestRewardsModule : NonRebuildingQuestPopupContentModule<QuestRewardView>
{
    [Wired] private readonly Template rewardTemplate = null!;

    [Inject] private readonly IEventQuestRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly ISettings settings = null!;
    [Inject] private readonly IEventQuestRewardDataProvider eventRewards = null!;

    protected override void CreateContentMediator(IQuest quest)
    {
        var hasBonus = eventRewards.HasEcBonus(quest);
        foreach (var (index, reward) in quest.GetRewards().Index())
        {
            var card = GetContent(index, rewardTemplate);
            card.Init(rewardInfos.ConvertToRewardInfoOrGift(reward), settings, hasBonus, reward.RewardRarity());
            card.SetTooltip(reward);
        }
    }

    [Inject]
    private void Listen(QuestCollectedSignal collected) => Subscribe(collected, quest =>
    {
        // The signal carries whichever quest was collected, so the cards react only if it is the
        // one on display. Without a mediator or a displayed quest, the left side is null.
        if (ContainerMediator?.DisplayedQuest?.Id != quest.Id)
            return;
        foreach (var card in Contents)
            card.ShowCollectAnimation();
    });
}
