/*
 * Connects the quest classes to the signal, command and model bindings. Player actions arrive as
 * commands and run on QuestController, which works through the manipulator and the data provider.
 * QuestModelManipulator is the declared source of most signals about changes to the quest list.
 */
using Tessary.Client.Core.Accounts;
using Tessary.Client.Game.Quests.Characters;

namespace Tessary.Client.Game.Quests;

public sealed class QuestConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<QuestsUpdatedSignal>().FiredBy<QuestModelManipulator>();
        Signal<QuestsAddedSignal>().FiredBy<QuestModelManipulator>();
        Signal<QuestsRemovedSignal>().FiredBy<QuestModelManipulator>();
        Signal<QuestReplacedSignal>().FiredBy<QuestModelManipulator>();
        Signal<QuestsModifiedSignal>().FiredBy<QuestModelManipulator>();
        Signal<LastMilestoneQuestAddedSignal>().FiredBy<QuestModelManipulator>();
        Signal<QuestModelNextRepeatableQuestRequestedSignal>().FiredBy<QuestModelManipulator>();
        // QuestModel fires this while it is being invalidated, before it clears its quests, so
        // that QuestController can still save which windows were opened.
        Signal<QuestModelSaveSeenQuestsSignal>().FiredBy<QuestModel>();
        Signal<QuestShownSignal>();
        Signal<QuestCollectedSignal>().FiredBy<QuestController>();
    }

    protected override void BindCommands()
    {
        Command<CancelQuestCommand>().To((QuestController c) => c.AbortQuest);
        Command<RequestNextQuestCommand>().To((QuestController c) => c.RequestNextQuest);
        Command<CollectQuestCommand>().To((QuestController c) => c.CollectQuest);
        Command<MarkQuestAsSeenCommand>().To((QuestController c) => c.MarkQuestsAsSeen);
        Command<RequestQuestUpdatesCommand>().To((QuestController c) => c.RequestQuestUpdates);
        Command<TellPlayerCommand>().To((MentorController c) => c.Say);
    }

    protected override void BindModels()
    {
        Model<QuestSpriteResolver>().As<IQuestSpriteResolver>();
        // One model stands behind both interfaces. The setters are limited to
        // QuestModelManipulator, so other classes must change quests through it, and its
        // announcements are not bypassed.
        Model<QuestModel>().As<IQuestModelGetter>().As<IQuestModelSetters>(onlyFor: typeof(QuestModelManipulator));
        Model<QuestModelDataProvider>().As<IQuestModelDataProvider>();
        Model<QuestModelManipulator>().As<IQuestModelManipulator>();
        Model<QuestDialogDataProvider>().As<IQuestDialogDataProvider>();
        Model<QuestFactory>().As<IQuestFactory>();
    }

    protected override void BindControllers() => Controller<QuestController>();
}
