using System.Numerics;
using SkiaSharp;
using Tessary.Client.Core.Accounts;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Client.Core.Frame.GameStates;
using Tessary.Client.Game.Model.Players;
using Tessary.Platform.Drawing;
using Tessary.Platform.Hosting;
using Tessary.Platform.Injection;
using Tessary.World;

namespace Tessary.Benchmarks;

/// <summary>
/// Whole frames of the advanced city at 1920 × 1080, without a graphics card. The baseline stretches one picture over the screen.
/// </summary>
internal sealed class CityBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        var world = LocalWorld.StartAsync(new WorldOptions { StartingWorld = StartingWorld.Advanced, Seed = 1 }).Result;
        using (var host = new HeadlessHost())
        {
            EnterCity(host, world.Address);
            Measure(host, report);
        }

        world.DisposeAsync().AsTask().Wait();
    }

    private static void EnterCity(HeadlessHost host, string address)
    {
        Container? container = null;
        host.Stage.Get<InjectionContext.Overrides>().Install = installed => container = installed;
        EntryPoint.Launch(address);
        Reach(GameStateId.RaceSelection);
        container!.Resolve<DoPlayNowCommand>().Execute(Race.Humans);
        Reach(GameStateId.City);
        host.RunFor(3);

        void Reach(GameStateId state) => host.RunUntil(() =>
            container?.Resolve<IGameStateModelDataProvider>().CurrentGameStateId == state
            && !container.Resolve<IGameStateMachine>().IsInTransition());
    }

    private static void Measure(HeadlessHost host, Report report)
    {
        using var surface = SKSurface.Create(new SKImageInfo(1920, 1080));
        var (canvas, renderer, frames) = (surface.Canvas, host.Stage.Get<Renderer>(), 0);
        var grass = host.Stage.Assets.Load<Texture>("city/ground/grass")!.Image;
        var draw = () => renderer.Draw(canvas);
        report.Ratio("a frame at rest", 3, () => Frame(0, 0), Baseline);
        report.Ratio("a frame of panning", 3, () => Frame(0.1f, 0), Baseline);
        report.Ratio("a frame of zooming", 9, () => Frame(0, 0.05f), Baseline);

        void Baseline() => canvas.DrawImage(grass, SKRect.Create(1920, 1080), new SKSamplingOptions(SKFilterMode.Linear));

        void Frame(float pan, float zoom)
        {
            var way = frames++ / 40 % 2 == 0 ? 1 : -1;
            foreach (var camera in renderer.Cameras)
            {
                camera.Node.Position -= new Vector2(pan * way);
                camera.OrthographicSize = Math.Max(3, camera.OrthographicSize + zoom * way);
            }

            host.Clock.Advance(host.FrameLength);
            host.Stage.RunFrame(draw);
        }
    }
}
