/*
 * Measures what the open quest panel costs in processor time and in allocated bytes per frame. The
 * closed panel is the baseline for the bytes, so Run closes it, measures, opens it and measures
 * again.
 */
using Tessary.Client.Game.Hud.SidePanels;
using Tessary.Client.Game.Quests.Panel;

namespace Tessary.Benchmarks;

/// <summary>The city with its quests beside it.</summary>
internal sealed class QuestPanelBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session();
        var panel = session.Host.Stage.Scenes.FindAll<LeftSidePanelMediator>().Single();
        var handle = session.Host.Stage.Scenes.FindAll<QuestPanelMediator>(includeInactive: true).Single().HandleMediator!;

        session.Rest();
        // Open does nothing from the second round on, as the panel stays open.
        report.Ratio("a frame with the quests open", 0.55, session.Frame, session.CoverScreen, 5, () => Open(true));

        Open(false);
        var without = Allocated();
        Open(true);
        report.Figure("cards", session.Host.Stage.Scenes.FindAll<QuestItemView>().Count(), "");
        // Takes the least of 100 frames, because in every fiftieth one the countdowns write new texts.
        report.Figure("what they add to the least that a frame allocates", Allocated() - without, "bytes", 600);

        long Allocated() => Enumerable.Range(0, 100).Min(_ => Report.Allocated(session.Frame));

        void Open(bool open)
        {
            // The same press opens and closes the panel, so pressing in the wanted state would
            // undo it.
            if (panel.IsViewExpanded == open)
                return;
            handle.FireHandlePressed();
            session.Host.RunFor(1);
        }
    }
}
