/*
 * Presses on a tool of the event's board, then feeds pointer moves from cell to cell and draws a
 * frame after each. The pointer is not released, so one drag spans all measured frames.
 */
using System.Numerics;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.Tiles;

namespace Tessary.Benchmarks;

/// <summary>A tool that is dragged to and fro over the board of hidden things.</summary>
internal sealed class TileBoardBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session(firstEvent: "tile_amuni");
        session.Get<OpenDialogCommand>().Execute(DialogConstants.TileAmuniMain);
        session.Host.RunUntil(() => session.Host.Stage.Scenes.FindAll<TileEventCellMediator>().Any());
        session.Host.RunFor(2);
        var tool = session.Host.Stage.Scenes.FindAll<TileEventToolDragHandler>().Last().Node.WorldRect.Center;
        // Looks up the cells' centers in advance, which keeps the search out of the measured
        // frames.
        var cells = session.Host.Stage.Scenes.FindAll<TileEventCellMediator>().Select(cell => cell.Node.WorldRect.Center)
            .ToList();
        session.Host.Press(tool);
        session.Host.Move(tool + new Vector2(0, 60));
        var frame = 0;

        report.Ratio("a frame of dragging", 0.1, Drag, session.CoverScreen, repeats: 20);

        void Drag()
        {
            // Each cell is the target for four frames: frames 0 to 3 go to the first and 4 to 7 to
            // the second, and after the last cell the round begins again.
            session.Host.Input.FeedMove(cells[frame++ / 4 % cells.Count], 0);
            session.Frame();
        }
    }
}
