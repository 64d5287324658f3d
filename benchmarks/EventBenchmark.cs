using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Theater.Progress;

namespace Tessary.Benchmarks;

/// <summary>Measures frames of the event window "Night of Stars" while its stars fly up and begin to shine.</summary>
internal sealed class EventBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session();
        session.Host.RunUntil(() => session.Get<ICurrencyEventDataProvider>().IsEventActive());
        session.Get<OpenDialogCommand>().Execute(DialogConstants.TheaterZodiacMain);
        session.Host.RunFor(3);
        var progress = session.Host.Stage.Scenes.FindAll<TheaterEventProgressMediator>().Single();

        report.Ratio("a frame of a theater in full motion", 0.65, session.Frame, session.CoverScreen, 5, () =>
        {
            progress.SetupProgress();
            progress.UpdateProgressAnimated(8);
            session.Host.RunFor(0.8);
        });
    }
}
