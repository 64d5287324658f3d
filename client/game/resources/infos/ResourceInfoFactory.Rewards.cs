/*
 * Turns rewards into display rows. A reward first goes through rewardReceiver, which extracts its
 * content, and then to rewardInfos, which picks the row for that content. Building rewards with a
 * chance take their own path, so that the row text names the building.
 */
using Tessary.Client.Game.Buildings.Configs;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Resources.Infos;

public sealed partial class ResourceInfoFactory
{
    /// <summary>
    /// A reward that cannot be shown stays in the list as null, so positions match the input; a
    /// null input gives an empty list.
    /// </summary>
    public List<IResourceInfo?> CreateResourceInfoFromRewards(IEnumerable<IReward>? productRewards, Color defaultColor) =>
        [.. productRewards?.Select(reward => CreateResourceInfoFromReward(reward, defaultColor)) ?? []];

    public IResourceInfo? CreateResourceInfoFromReward(IReward? productReward, Color defaultColor) =>
        rewardInfos.Create(rewardReceiver.ApplyReward(productReward), defaultColor);

    public IResourceInfo CreateResourceInfoForBuilding(ICityEntityConfig? building, int amount, Color? defaultColor = null) =>
        rewardInfos.Building(building, amount, defaultColor ?? Colors.White);

    public IResourceInfo CreateForFellowshipXp(int xpAmount, Color defaultColor) =>
        rewardInfos.FellowshipXp(xpAmount, defaultColor);

    public IResourceChanceInfo CreateResourceInfoFromRewardChance(IRewardChance chance)
    {
        var row = chance.Reward.InternalType() == DefaultRewardType.BUILDING
            ? BuildingChanceRow(chance.Reward)
            : CreateResourceInfoFromReward(chance.Reward, Colors.Dark);
        // A missing row becomes an empty object, so lists of chances hold no null.
        return row is null ? new EmptyResourceChanceInfo() : new ResourceChanceInfo(row, chance.Percentage);
    }

    /// <summary>
    /// Unwraps one episodic layer before looking for the building. An amount of 1 shows just the
    /// name, 3 shows "3x" and the name. A reward without a building config is reported and gives
    /// null.
    /// </summary>
    private ResourceInfo? BuildingChanceRow(IReward reward)
    {
        var current = reward is ReceiveEpisodicReward episodic ? episodic.Reward.Reward : reward;
        if (current is ReceiveBuildingReward { BuildingConfig: { } building, Amount: var amount })
        {
            var text = amount < 2 ? building.Name : $"{amount}x {building.Name}";
            return new ResourceInfo(sprites.GetSpriteForResource(ResourceType.Building.BUILDING), "", text, Colors.Dark);
        }

        ErrorTracking.RecordException(
            "NoBuildingInformationForReward", $"The reward '{reward}' did not contain any building information.");
        return null;
    }
}
