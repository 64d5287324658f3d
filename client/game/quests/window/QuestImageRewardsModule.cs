/*
 * Shows a picture with a tooltip for each building in the window's grouped rewards. Each update
 * walks the rewards by position, takes or creates the view at that position, fills it, and then
 * hides the views beyond the reward count. Views are kept for later updates, so the list grows to
 * the largest number of rewards seen so far.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Buildings.Tooltips;
using Tessary.Client.Game.City.Views;

namespace Tessary.Client.Game.Quests.Window;

public sealed class QuestRewardImageView : Component
{
    [Wired] private readonly CityEntityItemTooltip tooltip = null!;
    [Wired] private readonly Image rewardImage = null!;

    public void SetRewardSprite(Sprite? sprite) => rewardImage.Sprite = sprite;

    public void SetTooltipParameter(ICityEntityConfig config) => tooltip.SetParam(config);
}

/// <summary>Shows pictures of the buildings that the quest gives as rewards.</summary>
public sealed class QuestImageRewardsModule : AbstractQuestPopupContentModule
{
    [Wired] private readonly Template imageTemplate = null!;
    [Wired] private readonly Node questRewardImageContainer = null!;

    [Inject] private readonly ICityEntityTemplateResolver buildings = null!;

    private readonly List<QuestRewardImageView> imageViews = [];

    public override void UpdateView(IQuest quest)
    {
        var rewards = ContainerMediator.Rewards.Buildings;
        foreach (var (index, reward) in rewards.Index())
        {
            var view = GetOrCreateImageView(index);
            // Sets the state in both directions, because an earlier update may have hidden this
            // view. A reward without a config still occupies its position, only hidden.
            view.Node.SetActive(reward.BuildingConfig is not null);
            if (reward.BuildingConfig is { } config)
            {
                view.SetTooltipParameter(config);
                var picture = buildings.GetStaticImageForCityEntity(config);
                // A missing picture is reported but does not stop the update: the view stays
                // active and its sprite becomes null.
                if (picture is null)
                    ErrorTracking.RecordException("QuestImageRewardsSpriteNull", "The reward sprite is null");
                view.SetRewardSprite(picture);
            }
            else
            {
                ErrorTracking.RecordException("QuestImageRewardsBuildingRewardConfigNull", "The buildingReward config is null");
            }
        }

        // With three views from an earlier update and one reward now, the views at 1 and 2 are
        // hidden.
        foreach (var spare in imageViews.Skip(rewards.Count))
            spare.Node.SetActive(false);
    }

    private QuestRewardImageView GetOrCreateImageView(int index)
    {
        // Relies on the caller asking for 0, 1, 2 and so on without gaps, so that a missing view
        // is exactly the next one to add. An index above the count would throw at the return.
        if (index == imageViews.Count)
            imageViews.Add(Container.Instantiate<QuestRewardImageView>(imageTemplate, questRewardImageContainer));
        return imageViews[index];
    }
}
