using Tessary.Client.Engine.Ui.Dialogs.Windows;

namespace Tessary.Client.Engine.Ui.Dialogs;

public sealed class DialogSystemConfiguration : QuorConfigurationMapping
{
    protected override void BindSignals()
    {
        Signal<AfterAllDialogClosedSignal>().FiredBy<DialogModel>();
        Signal<AllDialogClosedSignal>().FiredBy<DialogModel>();
        Signal<DialogOpenedSignal>().FiredBy<DialogModel>();
        Signal<DialogClosedSignal>().FiredBy<DialogModel>();
        Signal<DialogCloseAnimationCompleteSignal>().FiredBy<DialogSystemView>();
        Signal<DialogQueueIsFinishedSignal>().FiredBy<DialogQueueModel>();
        Signal<DialogWasDestroyedSignal>();
        Signal<CloseButtonPressedOnCurrentDialogSignal>();
        Signal<DialogBackgroundTappedSignal>().FiredBy<DialogBackgroundMediator>();
    }

    protected override void BindCommands()
    {
        Command<OpenDialogCommand>().To((DialogController c) => c.OpenWithCallback);
        Command<OpenDialogAsQueuedCommand>().To((DialogController c) => c.OpenQueued);
        Command<CloseDialogCommand>().To((DialogController c) => c.Close);
        Command<CloseDialogTypeCommand>().To((DialogController c) => c.CloseDialogType);
        Command<CloseCurrentDialogCommand>().To((DialogController c) => () => c.CloseCurrent(shouldAnimate: true));
        Command<CloseCurrentDialogNonAnimatedCommand>().To((DialogController c) => () => c.CloseCurrent(shouldAnimate: false));
        Command<CloseAllDialogsCommand>().To((DialogController c) => () => c.CloseAll(shouldAnimate: true));
        Command<CloseAllDialogsNonAnimatedCommand>().To((DialogController c) => () => c.CloseAll(shouldAnimate: false));
        Command<CloseDialogGroupCommand>().To((DialogController c) => c.CloseDialogGroup);
        Command<TriggerCloseButtonOnCurrentDialogCommand>().To((DialogController c) => c.TriggerCloseButtonOnCurrentDialog);
        Command<CleanDialogQueueCommand>().To((DialogController c) => c.CleanDialogQueue);
        Command<HoldDialogQueueCommand>().To((DialogController c) => c.HoldQueue);
    }

    protected override void BindModels()
    {
        Model<DialogModel>().As<IDialogModelDataProvider>().As<IDialogModelSetters>(onlyFor: typeof(DialogController));
        Model<DialogQueueModel>().As<IDialogQueueModel>(onlyFor: typeof(DialogController));
        Model<DialogSystemView>().As<IDialogSystemDataProvider>().NonLazy();
    }

    protected override void BindControllers() => Controller<DialogController>();
}
