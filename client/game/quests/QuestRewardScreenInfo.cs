using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Quests;

public sealed class QuestRewardScreenInfo(IQuest quest, Sprite? mainImage, string? questGiverName)
    : RewardScreenInfo(quest.GetRewards())
{
    public override string? CustomTitle => this._("Quest completed");

    public override string? CustomHeadline => quest.AccomplishedHeadline;

    public override Sprite? MainImage => mainImage;

    public override string? QuestGiverName => questGiverName;

    public override string GetRewardText() => quest.AccomplishedText ?? "";
}
