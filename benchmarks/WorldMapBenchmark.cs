using System.Numerics;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Game.WorldMap.Map;

namespace Tessary.Benchmarks;

/// <summary>The world map, dragged over land that has yet to be fetched.</summary>
internal sealed class WorldMapBenchmark : IBenchmark
{
    // How far the camera moves in a frame, in world units. Cells lie 1.725 apart, and the view is about ten cells high.
    private const float Slow = 0.1f, Fast = 0.5f;
    private const int StretchFrames = 900;

    public void Run(Report report)
    {
        using var session = new Session();
        session.Host.Stage.Scenes.FindAll<WorldMapNavigationButton>().Single().Press();
        session.Reach(GameStateId.WorldMap);
        session.Host.RunFor(2);

        report.Ratio("a frame of panning", 1.35, () => Pan(Slow), session.CoverScreen, repeats: 20);

        Stretch();
        var before = Memory();
        for (var stretch = 0; stretch < 4; stretch++)
            Stretch();
        report.Figure("what panning over 10,000 cells leaves behind", (Memory() - before) / 1024.0 / 1024.0, "MB", 8);

        void Pan(float step)
        {
            foreach (var camera in session.Renderer.Cameras)
                camera.Node.Position += new Vector2(step, 0);
            session.Frame();
        }

        void Stretch()
        {
            for (var frame = 0; frame < StretchFrames; frame++)
                Pan(Fast);
        }
    }

    private static long Memory() => GC.GetTotalMemory(forceFullCollection: true);
}
