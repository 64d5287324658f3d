/*
 * Compares the cost of a frame with the tutorial's cutout mask switched on against the same frame
 * with it switched off, in one session on a fresh world.
 */
using Tessary.Platform.Ui;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>The city of a newcomer under the tutorial's mask.</summary>
internal sealed class TutorialBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session(StartingWorld.Fresh);
        // Waits for a mask with visible alpha, because Single below throws if there is none.
        session.Host.RunUntil(() => session.Host.Stage.Scenes.FindAll<CutoutMask>().Any(mask => mask.Color.A > 0));
        session.Host.RunFor(2);
        var mask = session.Host.Stage.Scenes.FindAll<CutoutMask>().Single();

        report.Ratio("a frame under the mask", 2, session.Frame, session.Frame, 5, () => Show(true), () => Show(false));

        void Show(bool show)
        {
            mask.Enabled = show;
            session.Frame();
        }
    }
}
