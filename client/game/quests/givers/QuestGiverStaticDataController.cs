/*
 * Converts static data rows into quest givers and hands them to the model.
 */
using Tessary.Client.Core.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Quests.Givers;

public sealed class QuestGiverStaticDataController(IQuestGiverModelManipulator givers)
    : StaticDataController<QuestGiverVO>(StaticDataConfiguration.QUEST_GIVER_CONFIGS)
{
    /// <summary>
    /// The rows are converted only while UpdateQuestGivers enumerates the lazy Select.
    /// </summary>
    protected override void SetConfigModelInternal(List<QuestGiverVO> rows) =>
        givers.UpdateQuestGivers(rows.Select(row => new QuestGiver(row.id, row.name)));
}
