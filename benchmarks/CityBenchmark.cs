using System.Numerics;

namespace Tessary.Benchmarks;

/// <summary>Whole frames of the advanced city.</summary>
internal sealed class CityBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session();
        var (frames, start) = (0, session.Renderer.Cameras.Select(camera => (camera, camera.Node.Position, camera.OrthographicSize)).ToList());
        report.Ratio("a frame at rest", 1.3, () => Frame(0, 0), session.CoverScreen);
        report.Ratio("a frame of panning", 1.3, () => Frame(0.1f, 0), session.CoverScreen);
        report.Ratio("a frame of zooming", 2.5, () => Frame(0, 0.05f), session.CoverScreen);

        // To and fro within fewer frames than are timed, so that every run times the same ones.
        void Frame(float pan, float zoom)
        {
            var way = Math.Abs(frames++ % 20 - 10);
            foreach (var (camera, position, size) in start)
            {
                camera.Node.Position = position - new Vector2(pan * way);
                camera.OrthographicSize = size + zoom * way;
            }

            session.Frame();
        }
    }
}
