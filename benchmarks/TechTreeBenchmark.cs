/*
 * Clicks the city's button for the tech tree, then scrolls the tree to and fro against a baseline
 * of one stretched picture. The scrolling action also counts the cards, so the card figure must be
 * reported after the ratio.
 */
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Game.Research.Tree;
using Tessary.Platform.Ui.Controls;

namespace Tessary.Benchmarks;

/// <summary>The tech tree, scrolled from end to end.</summary>
internal sealed class TechTreeBenchmark : IBenchmark
{
    private const int FramesToTheEnd = 50, MostCards = 25;

    public void Run(Report report)
    {
        using var session = new Session();
        session.Host.Stage.Scenes.FindAll<Button>().First(button => button.Node.Name == "techTreeButton").Click();
        session.Reach(GameStateId.TechTree);
        session.Host.RunFor(1);
        var scroll = session.Host.Stage.Scenes.FindAll<TechTreeScrollMediator>().Single().Node.GetInChildren<ScrollView>()!;
        int frame = 0, cards = 0;

        report.Ratio("a frame of scrolling", 2.5, Scroll, session.CoverScreen, FramesToTheEnd);
        report.Figure("the most cards at a time", cards, "", MostCards);

        void Scroll()
        {
            var way = frame++ % (2 * FramesToTheEnd);
            scroll.HorizontalNormalizedPosition = (float)Math.Min(way, 2 * FramesToTheEnd - way) / FramesToTheEnd;
            session.Frame();
            // Searching the scenes takes time that would count as scrolling, so only one frame in
            // twenty does it. The result is therefore the highest sample, and a short peak between
            // two samples can be missed.
            if (frame % 20 == 0)
                cards = Math.Max(cards, session.Host.Stage.Scenes.FindAll<TechTreeTechnologyView>().Count());
        }
    }
}
