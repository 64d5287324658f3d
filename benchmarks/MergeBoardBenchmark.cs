/*
 * Fills a merge board with pieces, picks one up and compares frames of dragging it with the
 * session's CoverScreen. The order matters: the board must be loaded, filled and free of
 * placeholders before the press.
 */
using System.Numerics;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events;
using Tessary.Client.Game.Events.Merge;
using Tessary.Client.Game.Events.Tutorial;

namespace Tessary.Benchmarks;

/// <summary>A piece that is dragged over a full merge board.</summary>
internal sealed class MergeBoardBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session(firstEvent: "merge_dwarvengame");
        var host = session.Host;
        var board = session.Get<IMergeBoardModelDataProvider>();
        var frames = 0;
        host.RunUntil(() => session.Get<ICurrencyEventDataProvider>().IsEventActive());
        session.Get<OpenDialogCommand>().Execute(DialogConstants.MergeDwarvenGameMain);
        host.RunUntil(() => board.GetCells().Count > 0);
        host.Stage.Scenes.FindAll<EventTutorial>().First().Node.SetActive(false);
        session.Grant("event_currency_1", 500);
        // Adds pieces until no positive position is left.
        while (board.GetNextPosition() > 0)
            session.Get<RequestAddPlaceholderCommand>().Execute("merge_dwarvengame_mine");
        host.RunUntil(() => board.GetCells().Values.All(cell => !cell.IsPlaceholder));
        host.RunFor(1);

        var grid = host.Stage.Scenes.FindAll<MergeGridView>().First();
        // The press is not released, so the moves in Drag continue it.
        host.Press(grid.GetPosition(1));
        report.Ratio("a frame of dragging", 0.1, Drag, session.CoverScreen, repeats: 40);

        void Drag()
        {
            // Moves in fortieths from position 1 towards position 40: call 10 is a quarter of the
            // way, and call 40 starts over. The 40 repeats of a round thus cover one whole sweep.
            host.Input.FeedMove(Vector2.Lerp(grid.GetPosition(1), grid.GetPosition(40), frames++ % 40 / 40f), 0);
            session.Frame();
        }
    }
}
