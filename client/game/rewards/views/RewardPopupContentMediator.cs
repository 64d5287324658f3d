/*
 * Fills the reward popup from an IRewardScreenInfo. UpdateUIWithData sets the texts, has
 * SetupMainIcon choose the picture and the name, passes the rewards to SetupRewards and plays a
 * sound. SetupRewards empties the container and refills it group by group through Spawn and Show,
 * which return how many views they made. The sum decides whether the popup scrolls.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Engine.Ui.Buttons;
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Hud.Tooltips;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Quests.Givers;
using Tessary.Client.Game.Rewards.Infos;
using Tessary.Client.Game.Rewards.Screens;
using Tessary.Client.Game.Social.Players;

namespace Tessary.Client.Game.Rewards.Views;

/// <summary>Shows the rewards that the player has received. Rewards for the fellowship come last, after a gap.</summary>
public sealed class RewardPopupContentMediator : AbstractContent<IRewardScreenInfo>
{
    /// <summary>
    /// With five views scrolling stays off; a sixth turns it on.
    /// </summary>
    private const int REWARD_SCREEN_THRESHOLD = 5;

    [Wired] private readonly Text headlineText = null!, descriptionText = null!;
    [Wired] private readonly Template rewardTemplate = null!, rewardSpacerTemplate = null!, missingProvincesTemplate = null!;
    [Wired] private readonly Node rewardsContainer = null!;
    [Wired] private readonly ScrollView scrollRect = null!;
    [Wired] private readonly Image rewardMainImage = null!;
    [Wired] private readonly TextTooltip questgiverNameTooltip = null!;
    [Wired] private readonly ButtonComponent closeButton = null!;

    [Inject] private readonly IOwnPlayerModelDataProvider ownPlayer = null!;
    [Inject] private readonly ILargeIconRewardInfoFactory rewardInfos = null!;
    [Inject] private readonly IQuestSpriteResolver sprites = null!;
    [Inject] private readonly IQuestGiverModelDataProvider questGivers = null!;
    [Inject] private readonly PlayButtonSoundCommand playSound = null!;

    protected override void UpdateUIWithData(IRewardScreenInfo data)
    {
        // Gives the button a fixed name that UI automation can look for.
        if (BuildDefines.IsNewUIAutomationActive)
            closeButton.Node.Name = "Close";

        headlineText.Text = data.CustomHeadline ?? this._("Congratulations!");
        descriptionText.Text = data.GetRewardText();
        SetupMainIcon(data);
        // Copied into a new list, so the insertion below doesn't change the collection that data
        // returns.
        List<IReward> rewards = [.. data.GetRewards()];
        // An unlocked feature is added as a reward of its own, ahead of the others.
        if (data is TechnologyRewardInfo { IsUnlockingAFeature: true, Technology: var technology })
            rewards.Insert(0, new UnlockFeatureWithTechnologyReward(technology));
        SetupRewards(rewards);
        playSound.Execute(data is QuestRewardScreenInfo ? ButtonClickType.QUEST_FINISHED : ButtonClickType.SMALL_REWARD);
    }

    private void SetupMainIcon(IRewardScreenInfo data)
    {
        // A given image wins over the portrait of a quest giver, and the name then comes from data
        // instead of the quest giver model.
        if (data.MainImage is { } image)
        {
            rewardMainImage.Sprite = image;
            SetName(data.QuestGiverName);
            return;
        }

        // Without a quest giver id the player's mentor is used: the human one for Humans, the
        // elven one for any other race.
        var id = string.IsNullOrEmpty(data.QuestGiverId)
            ? ownPlayer.Race == Race.Humans
                ? CommonQuestGiverIdConstants.MENTOR_HUMANS
                : CommonQuestGiverIdConstants.MENTOR_ELVES
            : data.QuestGiverId;
        rewardMainImage.Sprite = sprites.GetQuestGiverPortrait(id);
        SetName(questGivers.GetQuestGiver(id)?.Name);
    }

    private void SetName(string? name)
    {
        // A null name hides the tooltip, so an earlier name can't remain on show.
        questgiverNameTooltip.Node.SetActive(name is not null);
        if (name is not null)
            questgiverNameTooltip.SetParam(name);
    }

    private void SetupRewards(List<IReward> rewards)
    {
        // ToArray takes a snapshot, so that destroying children can't disturb the loop over them.
        foreach (var child in rewardsContainer.Children.ToArray())
            child.Destroy();
        var forFellowship = rewards.FindAll(reward => reward is ReceiveFellowshipExperienceReward);
        var missingProvinces = rewards.FindAll(reward => reward is ExpansionNeededReward);
        var others = rewards.FindAll(reward => reward is not (ReceiveFellowshipExperienceReward or ExpansionNeededReward));
        // The operands run from left to right and each adds its views to the container, so their
        // order here is also the order in the popup.
        var shown = Spawn(others, rewardTemplate)
            + Show([.. rewards.OfType<ReceiveWeightedReward>().Select(rewardInfos.ConvertToRewardInfoOrGift)], rewardTemplate)
            + Spawn(missingProvinces, missingProvincesTemplate);
        // The gap is added only if something follows it, and it doesn't count towards the scroll
        // threshold.
        if (forFellowship.Count > 0)
            Container.Instantiate(rewardSpacerTemplate, rewardsContainer);
        shown += Spawn(forFellowship, rewardTemplate);
        scrollRect.Enabled = shown > REWARD_SCREEN_THRESHOLD;
        scrollRect.HorizontalScrollbar?.Node.SetActive(scrollRect.Enabled);
        // Resets the scroll position, which may be left over from earlier content.
        if (scrollRect.Enabled)
            scrollRect.NormalizedPosition = Vector2.Zero;
    }

    private int Spawn(IEnumerable<IReward> rewards, Template template) =>
        Show(rewardInfos.ConvertToRewardInfos(rewards), template);

    /// <summary>
    /// Adds one view per info and returns their number for the scroll decision in SetupRewards.
    /// </summary>
    private int Show(IRewardInfo[] infos, Template template)
    {
        foreach (var info in infos)
        {
            var view = Container.Instantiate<RewardView>(template, rewardsContainer);
            view.SetReward(info);
            view.SetTooltip(info.RewardTooltipConfig);
        }

        return infos.Length;
    }
}
