namespace Tessary.Client.Game.Quests.KeyDialogs;

[Place(103)]
public sealed class KeyDialogConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        Model<KeyDialogModel>().As<IKeyDialogModelGetter>().As<IKeyDialogModelSetter>();
        Model<KeyDialogModelManipulator>().As<IKeyDialogModelManipulator>();
        Model<QuestMilestoneKeyDialogDataProvider>().As<IQuestMilestoneKeyDialogDataProvider>();
    }
}
