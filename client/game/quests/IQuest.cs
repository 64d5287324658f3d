using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Quests;

public interface IQuest
{
    bool IsTutorial { get; }

    string? QuestGiverId { get; }

    string Type { get; }

    IReadOnlyList<IReward> GetRewards();
}
