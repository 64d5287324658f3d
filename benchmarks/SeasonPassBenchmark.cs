/*
 * Opens the season pass's reward overview in a new session, then moves its scroll view a step and
 * draws a frame on each call, against a baseline that stretches one picture over the screen.
 */
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Events.SeasonPass;
using Tessary.Platform.Ui.Controls;

namespace Tessary.Benchmarks;

/// <summary>The lane of a season's rewards, scrolled from end to end.</summary>
internal sealed class SeasonPassBenchmark : IBenchmark
{
    private const int FramesToTheEnd = 100;

    public void Run(Report report)
    {
        using var session = new Session();
        session.Get<OpenDialogCommand>().Execute(DialogConstants.SeasonPassRewardsOverview);
        session.Host.RunFor(2);
        var scroll = session.Host.Stage.Scenes.FindAll<SeasonPassRewardLaneMediator>().Single().Node.GetInChildren<ScrollView>()!;
        var frame = 0;

        report.Ratio("a frame of scrolling", 1.15, Scroll, session.CoverScreen, FramesToTheEnd);

        void Scroll()
        {
            // The position climbs for 100 frames and falls for 100: frame 25 gives 0.25, and frame
            // 150 gives min(150, 50) / 100 = 0.5.
            var way = frame++ % (2 * FramesToTheEnd);
            scroll.HorizontalNormalizedPosition = (float)Math.Min(way, 2 * FramesToTheEnd - way) / FramesToTheEnd;
            session.Frame();
        }
    }
}
