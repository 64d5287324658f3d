/*
 * Brings quest givers from static data into the model. The controller turns each QuestGiverVO row
 * into a QuestGiver and passes them to the manipulator. The configuration binds one model class to
 * a reading and a writing interface, and offers the writing one only to that controller.
 */
using Tessary.Api.Records;
using Tessary.Client.Core.Content.StaticData;

namespace Tessary.Client.Game.Quests.Givers;

/// <summary>A character who hands out quests.</summary>
public interface IQuestGiver
{
    string Id { get; }

    /// <summary>The name that players see.</summary>
    string Name { get; }
}

public sealed record QuestGiver(string Id, string Name) : IQuestGiver;

public sealed class QuestGiverStaticDataController(IQuestGiverModelManipulator givers)
    : StaticDataController<QuestGiverVO>(StaticDataConfiguration.QUEST_GIVER_CONFIGS)
{
    /// <summary>
    /// Select is lazy, so the rows are converted while UpdateQuestGivers enumerates them.
    /// </summary>
    protected override void SetConfigModelInternal(List<QuestGiverVO> rows) =>
        givers.UpdateQuestGivers(rows.Select(row => new QuestGiver(row.id, row.name)));
}

public sealed class QuestGiverConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<QuestGiverModel>().As<IQuestGiverModelDataProvider>()
        .As<IQuestGiverModelManipulator>(onlyFor: typeof(QuestGiverStaticDataController))
        .FilledBy<QuestGiverStaticDataController>();
}
