/*
 * Enters the spire once the world has it running, then pans the camera along the map's height, one
 * step and one drawn frame a call. Stretching a picture over the screen is the baseline.
 */
using System.Numerics;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Game.Hud;
using Tessary.Client.Game.Spire;
using Tessary.Client.Game.Spire.Map;

namespace Tessary.Benchmarks;

/// <summary>The spire, scrolled from its foot to its top and back.</summary>
internal sealed class SpireBenchmark : IBenchmark
{
    private const int FramesToTheTop = 50;

    public void Run(Report report)
    {
        using var session = new Session();
        session.Host.RunUntil(() => session.Get<ISpireDataProvider>().GetSpireState().IsSpireRunning());
        session.Get<OpenGameStateCommand>().Execute(GameStateId.Spire);
        session.Reach(GameStateId.Spire);
        session.Host.RunFor(3);
        var map = session.Host.Stage.Scenes.FindAll<MapRenderer>().Single().Bounds;
        var camera = session.Get<ISpireCameraController>();
        var frame = 0;

        report.Ratio("a frame of scrolling", 2.1, Scroll, session.CoverScreen, FramesToTheTop);

        void Scroll()
        {
            // Counts from 0 to 99 and starts again. Frame 60 gives a height of min(60, 40) / 50 =
            // 0.8 on the way down.
            var way = frame++ % (2 * FramesToTheTop);
            var height = (float)Math.Min(way, 2 * FramesToTheTop - way) / FramesToTheTop;
            // Height is a share of the map's bounds: 0 is its lowest Y, and 1 lies a whole map
            // height above.
            camera.PanToAnimated(new Vector2(map.Center.X, map.Min.Y + height * map.Height), 0);
            session.Frame();
        }
    }
}
