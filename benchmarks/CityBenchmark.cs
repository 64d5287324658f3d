using System.Numerics;

namespace Tessary.Benchmarks;

/// <summary>Whole frames of the advanced city.</summary>
internal sealed class CityBenchmark : IBenchmark
{
    public void Run(Report report)
    {
        using var session = new Session();
        var frames = 0;
        report.Ratio("a frame at rest", 3, () => Frame(0, 0), session.CoverScreen);
        report.Ratio("a frame of panning", 3, () => Frame(0.1f, 0), session.CoverScreen);
        report.Ratio("a frame of zooming", 9, () => Frame(0, 0.05f), session.CoverScreen);

        void Frame(float pan, float zoom)
        {
            var way = frames++ / 40 % 2 == 0 ? 1 : -1;
            foreach (var camera in session.Renderer.Cameras)
            {
                camera.Node.Position -= new Vector2(pan * way);
                camera.OrthographicSize = Math.Max(3, camera.OrthographicSize + zoom * way);
            }

            session.Frame();
        }
    }
}
