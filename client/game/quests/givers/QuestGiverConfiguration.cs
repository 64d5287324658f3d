namespace Tessary.Client.Game.Quests.Givers;

[Place(55)]
public sealed class QuestGiverConfiguration : QuorConfigurationMapping
{
    protected override void BindModels() => Model<QuestGiverModel>().As<IQuestGiverModelDataProvider>()
        .As<IQuestGiverModelManipulator>(onlyFor: typeof(QuestGiverStaticDataController))
        .FilledBy<QuestGiverStaticDataController>();
}
