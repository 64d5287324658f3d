using Tessary.Client.Core.Api.Records;

namespace Tessary.Client.Game.Quests.Milestones;

public interface IQuestMilestoneGroupFactory
{
    /// <summary>Null for a component without id or milestones.</summary>
    IQuestMilestoneGroup? CreateFromVo(QuestMilestoneComponentVO vo);
}
