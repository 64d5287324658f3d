using Tessary.Client.Game.Model.Resources;
using Tessary.Client.Game.Quests;

namespace Tessary.Client.Game.Events;

/// <summary>What a running event adds to the rewards of its quests.</summary>
[Unbuilt]
public interface IEventQuestRewardDataProvider
{
    bool IsBonusActive();

    /// <summary>Often none.</summary>
    IReadOnlyList<Resource> GetBonusResources(Resource resource);

    /// <summary>Whether the quest pays more of the event's currency than it says.</summary>
    bool HasEcBonus(IQuest quest);
}
