using System.Numerics;
using Tessary.Client.Game.City.Views.Looks;

namespace Tessary.Benchmarks;

/// <summary>Measures whole frames of the advanced city: first as it is, and later with every building at work.</summary>
internal sealed class CityBenchmark : IBenchmark
{
    private const int ToAndFro = 20;

    public void Run(Report report)
    {
        using var session = new Session();
        var (frames, start) = (
            0, session.Renderer.Cameras.Select(camera => (camera, camera.Node.Position, camera.OrthographicSize)).ToList());
        session.Rest();
        report.Ratio("a frame at rest", 0.5, () => Frame(0, 0), session.CoverScreen, ToAndFro);
        report.Ratio("a frame with everything at work", 0.65, () => Frame(0, 0), session.CoverScreen, ToAndFro, LetAllWork);
        report.Ratio("a frame of panning", 2.5, () => Frame(0.1f, 0), session.CoverScreen, ToAndFro, LetAllWork);
        report.Ratio("a frame of zooming", 3.5, () => Frame(0, 0.05f), session.CoverScreen, ToAndFro, LetAllWork);

        // Shows every building at work. This runs before each round, because the game stops buildings whose production has ended.
        void LetAllWork()
        {
            var idle = session.Host.Stage.Scenes.FindAll<BuildingPicture>().Where(building => !building.IsWorking).ToList();
            if (idle.Count == 0)
                return;
            idle.ForEach(building => building.IsWorking = true);
            session.Host.RunFor(2);
        }

        // Moves the camera to and fro. Some of its positions are slower to draw than others, so every round covers all of them.
        void Frame(float pan, float zoom)
        {
            var way = Math.Abs(frames++ % ToAndFro - ToAndFro / 2);
            foreach (var (camera, position, size) in start)
            {
                camera.Node.Position = position - new Vector2(pan * way);
                camera.OrthographicSize = size + zoom * way;
            }

            session.Frame();
        }
    }
}
