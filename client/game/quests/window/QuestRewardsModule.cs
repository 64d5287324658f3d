/*
 * Fills a fixed set of slots with the quest's rewards. UpdateView reads the grouped rewards from
 * the container mediator, not from its parameter, so these must be set beforehand. It joins them
 * into one array and matches infos to slots by position.
 */
using Tessary.Client.Core.Frame.Settings;
using Tessary.Client.Game.Resources.Infos;

namespace Tessary.Client.Game.Quests.Window;

/// <summary>Shows the rewards of a quest: first random rewards, then resources, buildings and items.</summary>
public sealed class QuestRewardsModule : AbstractQuestPopupContentModule
{
    [Wired] private readonly List<ResourceSlotView> rewardContainer = null!;

    [Inject] private readonly IResourceInfoFactory infos = null!;
    [Inject] private readonly ISettings settings = null!;

    public override void UpdateView(IQuest quest)
    {
        var color = settings.GetFontColors()?.White ?? Color.White;
        var rewards = ContainerMediator.Rewards;
        // The order also decides what is left out when slots run short: with four slots, two
        // random rewards, two resources and one building, the building is not shown.
        IResourceInfo?[] shown =
        [
            .. infos.CreateResourceInfoFromRewards(rewards.WeightedRewards, color),
            .. rewards.Resources.Select(resource => infos.CreateResourceInfoForResource(resource, color)),
            .. rewards.Buildings.Select(
                building => infos.CreateResourceInfoForBuilding(building.BuildingConfig, building.Amount, color)),
            .. infos.CreateResourceInfoFromRewards(rewards.Items, color),
        ];
        foreach (var (index, slot) in rewardContainer.Index())
        {
            // Gives null past the end of the array, which hides the spare slots. A null info
            // inside the array hides its slot too, and later rewards do not move up.
            var info = shown.ElementAtOrDefault(index);
            if (info is not null)
                slot.SetResourceInfo(info);
            slot.Node.SetActive(info is not null);
        }
    }
}
