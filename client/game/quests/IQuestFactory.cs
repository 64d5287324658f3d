using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Quests;

public interface IQuestFactory
{
    /// <summary>A new list, without the quests of events that this client does not know.</summary>
    List<IQuest> ConvertQuestVOs(List<QuestVO>? questVos);

    /// <summary>The quest at which an event's last milestones are collected; null for an event without configuration.</summary>
    IQuest? CreateLastQuestMilestoneQuest(string subType);
}
