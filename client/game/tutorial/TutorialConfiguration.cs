/*
 * Connects the tutorial: TutorialController handles both commands and fires both signals, while
 * the models give other classes separate access for reading and writing.
 */
namespace Tessary.Client.Game.Tutorial;

public sealed class TutorialConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<TutorialFinishedSignal>().FiredBy<TutorialController>();
        Signal<TutorialStartedSignal>().FiredBy<TutorialController>();
    }

    protected override void BindCommands()
    {
        Command<StartTutorialCommand>().To((TutorialController c) => c.StartTutorial);
        Command<CompleteTutorialCommand>().To((TutorialController c) => c.SendCompleteTutorialRequest);
    }

    protected override void BindModels()
    {
        // Bound under its own type, while other classes read and write through the two interfaces
        // below.
        Model<TutorialModel>().AsSelf();
        // The same class also answers for the tutorial as an IScriptedPlay.
        Model<TutorialModelDataProvider>().As<ITutorialModelDataProvider>().As<IScriptedPlay>();
        Model<TutorialModelSetter>().As<ITutorialModelSetter>();
    }

    protected override void BindControllers() => Controller<TutorialController>();
}
