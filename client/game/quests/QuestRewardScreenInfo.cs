using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Quests;

/// <param name="received">The rewards that the player received; null if they are exactly the quest's rewards.</param>
public sealed class QuestRewardScreenInfo(
    IQuest quest, Sprite? mainImage, string? questGiverName, IReadOnlyList<IReward>? received = null)
    : RewardScreenInfo(received ?? quest.GetRewards())
{
    public override string? CustomTitle => this._("Quest completed");

    public override string? CustomHeadline => quest.AccomplishedHeadline;

    public override Sprite? MainImage => mainImage;

    public override string? QuestGiverName => questGiverName;

    public override string GetRewardText() => quest.AccomplishedText ?? "";
}
